import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { gradient } from '@/ui/gradient';
import { hosted } from './content';
import { HostedImage } from './HostedImage';
import { GUTTER } from './sizes';

export function MantraBanner() {
  return (
    <View style={styles.banner}>
      <View style={styles.row}>
        <Text style={styles.our}>Our</Text>
        <HostedImage uri={hosted('five-digital.png')} label="Five" style={styles.figure} />
        <Text style={styles.mantra}>Digital Mantra</Text>
      </View>
      <Text style={styles.framed}>Creating a Future-Ready earning Environment</Text>
    </View>
  );
}

const figureSide = appWindow.width / (isTablet ? 5 : 4.5);

const styles = StyleSheet.create({
  banner: {
    ...gradient(`linear-gradient(to right, ${colors.buttonColor}, #0E7F95)`),
    alignItems: 'center',
    // Until a gradient can be drawn.
    backgroundColor: colors.buttonColor,
    gap: moderateScale(16),
    paddingHorizontal: GUTTER,
    paddingVertical: moderateScale(24),
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(8) },
  our: {
    alignSelf: 'flex-start',
    color: colors.primaryWhite,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 18 : 24),
  },
  figure: { height: figureSide, width: figureSide },
  mantra: { color: colors.primaryWhite, fontFamily: fonts.bold, fontSize: moderateScale(isTablet ? 16 : 20) },
  framed: {
    borderColor: colors.primaryWhite,
    borderRadius: moderateScale(8),
    borderWidth: 1,
    color: colors.primaryWhite,
    fontFamily: fonts.medium,
    fontSize: size.description,
    padding: moderateScale(8),
    textAlign: 'center',
  },
});
