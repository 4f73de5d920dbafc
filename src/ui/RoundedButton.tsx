import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Touchable } from './Touchable';

type RoundedButtonProps = {
  label: string;
  onPress: () => void;
  /** A blue label and border on white, for the lesser of two choices. */
  outlined?: boolean;
  /** Of the label. */
  color?: string;
  /** Another fill. */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Shows that its request runs, and takes no press until then. */
  busy?: boolean;
};

export function RoundedButton({
  label,
  onPress,
  outlined = false,
  color = outlined ? colors.buttonColor : colors.primaryWhite,
  style,
  disabled = false,
  busy = false,
}: RoundedButtonProps) {
  return (
    <Touchable
      accessibilityLabel={label}
      aria-busy={busy}
      disabled={disabled}
      // Not disabled while busy: a browser would take the focus from it.
      onPress={busy ? undefined : onPress}
      style={[styles.button, outlined && styles.outlined, disabled && styles.disabled, style]}
    >
      {busy ? <ActivityIndicator size="small" color={color} /> : <Text style={[styles.label, { color }]}>{label}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: 22,
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: moderateScale(isTablet ? 8 : 12),
    paddingVertical: 8,
  },
  outlined: { backgroundColor: colors.primaryWhite, borderColor: colors.buttonColor, borderWidth: 1 },
  disabled: { backgroundColor: colors.btnInactiveColor },
  label: {
    fontFamily: fonts.bold,
    fontSize: size.buttonText,
    minWidth: moderateScale(isTablet ? 40 : 70),
    textAlign: 'center',
  },
});
