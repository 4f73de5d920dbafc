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
  busy?: boolean;
};

/** A small filled button beside a text field. */
export function RoundAction({ glyph, label, onPress, diameter = 30, disabled, busy }: RoundActionProps) {
  const side = moderateScale(diameter);
  return (
    <Touchable
      accessibilityLabel={label}
      aria-busy={busy}
      disabled={disabled}
      hitSlop={6}
      // Not disabled while busy: a browser would take the focus from it.
      onPress={busy ? undefined : onPress}
      style={[styles.disc, { borderRadius: side / 2, height: side, width: side }, disabled && styles.disabled]}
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
  disabled: { backgroundColor: colors.dimGray },
});
