import { StyleSheet, View } from 'react-native';
import { colors, isLargeScreen, moderateScale, verticalModerateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

type TabIconProps = { glyph: GlyphName; focused: boolean };

export function TabIcon({ glyph, focused }: TabIconProps) {
  return (
    <View style={focused && styles.circle}>
      <AppIcon
        name={glyph}
        size={moderateScale(isLargeScreen ? 14 : 20)}
        color={focused ? colors.primaryWhite : colors.lightGrayishBlue}
      />
    </View>
  );
}

/** Of the focused tab's circle. */
export const circleDiameter = verticalModerateScale(isLargeScreen ? 50 : 44);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    backgroundColor: colors.secondaryBlue,
    borderRadius: verticalModerateScale(isLargeScreen ? 25 : 22),
    height: circleDiameter,
    justifyContent: 'center',
    width: circleDiameter,
  },
});
