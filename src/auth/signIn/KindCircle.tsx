import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type KindCircleProps = { label: string; glyph: GlyphName; color: string; onPress: () => void };

/** A kind of account to sign in with. */
export function KindCircle({ label, glyph, color, onPress }: KindCircleProps) {
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.kind}>
      <View style={[styles.circle, { borderColor: color }]}>
        <AppIcon name={glyph} size={moderateScale(isTablet ? 20 : 35)} color={colors.OldPink} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const DIAMETER = moderateScale(isLargeScreen ? 50 : 90);

const styles = StyleSheet.create({
  kind: { alignItems: 'center', gap: 8 },
  circle: {
    alignItems: 'center',
    borderRadius: DIAMETER / 2,
    borderWidth: 3,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
