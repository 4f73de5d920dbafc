import { Pressable, StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

type RoundButtonProps = {
  glyph: GlyphName;
  /** What a screen reader calls it. */
  label: string;
  onPress: () => void;
  /** Of the menu that it opens. */
  expanded?: boolean;
};

/** White on a dark disc, to be seen on any picture. */
export function RoundButton({ glyph, label, onPress, expanded }: RoundButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-expanded={expanded}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.disc, pressed && styles.pressed]}
    >
      <AppIcon name={glyph} size={isTablet ? 30 : 20} color={colors.primaryWhite} />
    </Pressable>
  );
}

const DIAMETER = isTablet ? moderateScale(30) : 36;

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: '#00000080',
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  pressed: { opacity: 0.7 },
});
