import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';

type SummaryPageProps = {
  title: string;
  /** Whether the user may start another record, which is done in the web app. */
  mayAdd: boolean;
  /** Shows the records as their readers see them. */
  onView: () => void;
  children: ReactNode;
};

/** Stands around the summary of what an institute has in its community. */
export function SummaryPage({ title, mayAdd, onView, children }: SummaryPageProps) {
  const navigation = useNavigation();

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <View style={styles.buttons}>
        {mayAdd && <SmallButton label="+ Add" onPress={() => navigation.navigate('OpenFromWeb')} />}
        <SmallButton glyph="View" label="View" onPress={onView} />
      </View>
      {children}
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  buttons: {
    backgroundColor: colors.primaryWhite,
    flexDirection: 'row',
    gap: moderateScale(10),
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(8),
  },
});
