/*
 * Draws a pressable item with a glyph on a tinted disc and its title beneath. The title is also
 * the accessibility label, so the item is announced by the text it shows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, normalize, size, verticalModerateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type CircleItemProps = { glyph: GlyphName; title: string; onPress: () => void };

export function CircleItem({ glyph, title, onPress }: CircleItemProps) {
  return (
    <Touchable accessibilityLabel={title} onPress={onPress} style={styles.item}>
      <View style={styles.disc}>
        <AppIcon name={glyph} size={normalize(isLargeScreen ? 16 : 30)} color={colors.primarySky} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

/**
 * Used for both sides, the halved radius and the item's least width; a longer title can widen the
 * item without distorting the disc.
 */
const DIAMETER = verticalModerateScale(55);

/**
 * The suffix 40 is a hexadecimal alpha of 64 out of 255, about a quarter opaque, and needs a
 * six-digit hex colour before it.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: verticalModerateScale(8), minWidth: DIAMETER },
  disc: {
    alignItems: 'center',
    backgroundColor: `${colors.primarySky}40`,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  title: { color: colors.secondaryBlue, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
});
