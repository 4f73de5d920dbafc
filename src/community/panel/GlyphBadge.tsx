import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

/** A glyph in a filled circle. */
export const GlyphBadge = ({ glyph, diameter }: { glyph: GlyphName; diameter: number }) => (
  <View style={[styles.badge, { borderRadius: diameter / 2, height: diameter, width: diameter }]}>
    <AppIcon name={glyph} size={diameter / 2} color={colors.primaryWhite} />
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center' },
});
