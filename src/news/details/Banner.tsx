import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type BannerProps = { label: string; glyph: GlyphName; color?: string; onPress: () => void };

/** A wide button at the foot of an article; two of them share the width. */
export function Banner({ label, glyph, color, onPress }: BannerProps) {
  return (
    <Touchable onPress={onPress} style={[styles.banner, { backgroundColor: color }]}>
      <Text style={styles.label}>{label}</Text>
      <AppIcon name={glyph} size={moderateScale(isTablet ? 10 : 16)} color={colors.primaryWhite} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  label: { color: colors.primaryWhite, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.description },
});
