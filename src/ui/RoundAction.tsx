import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from './icons/AppIcon';
import { Touchable } from './Touchable';

type RoundActionProps = {
  glyph: GlyphName;
  /** What a screen reader calls it. */
  label: string;
  onPress: () => void;
  diameter?: number;
  disabled?: boolean;
  /** Of the disc while it is disabled; without it the whole button is faint. */
  disabledColor?: string;
  busy?: boolean;
};

/** A small filled button that shows only a picture. */
export function RoundAction({ glyph, label, onPress, diameter = 30, disabled, disabledColor, busy }: RoundActionProps) {
  const side = moderateScale(diameter);
  return (
    <Touchable
      accessibilityLabel={label}
      aria-busy={busy}
      disabled={disabled}
      hitSlop={6}
      // Not disabled while busy: a browser would take the focus from it.
      onPress={busy ? undefined : onPress}
      style={[
        styles.disc,
        { borderRadius: side / 2, height: side, width: side },
        disabled && (disabledColor ? { backgroundColor: disabledColor } : styles.faint),
      ]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={colors.primaryWhite} />
      ) : (
        <AppIcon name={glyph} size={moderateScale(diameter / 2)} color={colors.primaryWhite} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center' },
  faint: { opacity: 0.4 },
});
