import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

/** Stands in for a screen that is still to come. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const canGoBack = useNavigationState(() => navigation.canGoBack());

  return (
    <ScreenWithPadding>
      <ProfileHeader title={name} goBack={navigation.goBack} hideBackButton={!canGoBack} />
      <View style={styles.content}>
        <Text style={styles.text}>This page is still being built.</Text>
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
});
