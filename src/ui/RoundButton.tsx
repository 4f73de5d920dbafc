import { StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from './icons/AppIcon';
import { Touchable } from './Touchable';

type RoundButtonProps = {
  glyph: GlyphName;
  /** What a screen reader calls it. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Of the menu that it opens. */
  expanded?: boolean;
};

/** White on a dark disc, to be seen on any ground. */
export function RoundButton({ glyph, label, onPress, disabled, expanded }: RoundButtonProps) {
  return (
    <Touchable
      accessibilityLabel={label}
      aria-expanded={expanded}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={styles.disc}
    >
      <AppIcon name={glyph} size={isTablet ? 30 : 20} color={disabled ? colors.silver : colors.primaryWhite} />
    </Touchable>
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
});
