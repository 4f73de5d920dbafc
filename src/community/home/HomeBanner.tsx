import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, isLargeScreen, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { appWindow } from '@/device/window';
import { Logo } from '@/ui/Logo';
import { RoundedButton } from '@/ui/RoundedButton';

/** Says what the community is. Without `onRequestCallback` nobody is asked to join. */
export const HomeBanner = ({ onRequestCallback }: { onRequestCallback?: () => void }) => (
  <View style={styles.banner}>
    <Picture source={`${settings.IMAGE_BASE_URL}community-banner.webp`} style={StyleSheet.absoluteFill} />
    <View style={[StyleSheet.absoluteFill, styles.shade]} />
    <View style={styles.badge}>
      <Logo small style={styles.logo} />
    </View>
    <Text accessibilityRole="header" style={styles.title}>
      Connecting Schools, Empowering Minds
    </Text>
    <Text style={styles.text}>
      A global hub where classrooms, schools, and communities unite to share, learn, and grow together.
    </Text>
    <Text style={styles.text}>Are you looking to join this community?</Text>
    {onRequestCallback && (
      <RoundedButton label="Request a callback" onPress={onRequestCallback} style={styles.button} />
    )}
  </View>
);

const LOGO_HEIGHT = moderateScale(isLargeScreen ? 40 : 52);

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: colors.darkBlue,
    gap: moderateScale(12),
    justifyContent: 'center',
    minHeight: appWindow.width / (isTablet ? 2 : 1.1),
    // Low enough that the banner does not grow when the button comes.
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(10),
  },
  shade: { backgroundColor: '#00000080' },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 12,
    height: LOGO_HEIGHT,
    justifyContent: 'center',
    width: LOGO_HEIGHT,
  },
  logo: { height: '100%', width: moderateScale(isLargeScreen ? 20 : 35) },
  title: {
    color: colors.primaryWhite,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 16 : 22),
    textAlign: 'center',
  },
  text: { color: colors.primaryWhite, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
  button: { flexGrow: 0, paddingHorizontal: moderateScale(20) },
});
