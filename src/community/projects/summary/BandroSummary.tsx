import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { SummaryList } from './SummaryList';
import { useProjectSummary } from './useProjectSummary';

/** The projects of the own institute, with how far each has come. */
export function BandroSummary() {
  const navigation = useNavigation();
  const { mayAdd, ...projects } = useProjectSummary(useSession());

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Project Summary" goBack={navigation.goBack} />
      <View style={styles.buttons}>
        {mayAdd && <SmallButton label="+ Add" onPress={() => navigation.navigate('OpenFromWeb')} />}
        <SmallButton glyph="View" label="View" onPress={() => navigation.navigate('BandroCategory', { murmo: true })} />
      </View>
      <SummaryList {...projects} />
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
