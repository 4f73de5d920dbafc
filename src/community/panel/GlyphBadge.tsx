/*
 * Draws a white glyph centred in a coloured circle, sized from a single number.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

/**
 * The diameter sets the rest: 22 gives a corner radius of 11, which makes the square round, and a
 * glyph of 11.
 */
type GlyphBadgeProps = { glyph: GlyphName; diameter: number; color?: string };

/** A glyph in a filled circle. */
export const GlyphBadge = ({ glyph, diameter, color = colors.OldPink }: GlyphBadgeProps) => (
  <View
    style={[styles.badge, { backgroundColor: color, borderRadius: diameter / 2, height: diameter, width: diameter }]}
  >
    <AppIcon name={glyph} size={diameter / 2} color={colors.primaryWhite} />
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
});
