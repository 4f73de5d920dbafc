import { ImageBackground, StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { RoundedButton } from '@/ui/RoundedButton';
import { hosted } from './content';
import { HostedImage } from './HostedImage';
import { GUTTER } from './sizes';

export function Hero({ onJoin }: { onJoin: () => void }) {
  return (
    <ImageBackground source={{ uri: hosted('home-banner.webp') }} style={styles.hero}>
      <Text accessibilityRole="header" style={styles.heading}>
        Your Trusted Partner in Creating a{'\n'}
        <Text style={styles.environment}>Collaborative Learning Environment</Text>
      </Text>
      <Text style={styles.subtitle}>Designed to Serve Schools Across Diverse Educational Ecosystems</Text>
      <RoundedButton label="Join The Community" onPress={onJoin} style={styles.join} />
      <HostedImage
        uri={hosted('india_map.webp')}
        label="Students and teachers all over India, connected"
        style={styles.map}
      />
    </ImageBackground>
  );
}

const mapSide = appWindow.width - (isTablet ? 150 : 60);

const styles = StyleSheet.create({
  hero: { backgroundColor: '#E6F4FC', paddingHorizontal: GUTTER, paddingTop: moderateScale(24) },
  heading: {
    color: colors.darkBlue,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    // Above the "LOGIN" tab, and wide enough for two lines.
    marginRight: -moderateScale(22),
  },
  environment: {
    color: colors.buttonColor,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 18 : 26),
    lineHeight: moderateScale(isTablet ? 24 : 34),
  },
  subtitle: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    marginTop: moderateScale(8),
  },
  join: { alignSelf: 'flex-start', marginTop: moderateScale(16), paddingHorizontal: moderateScale(20) },
  map: { alignSelf: 'center', height: mapSide, marginTop: moderateScale(16), width: mapSide },
});
