import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';

type RoundedButtonProps = {
  label: string;
  onPress: () => void;
  /** A blue label and border on white, for the lesser of two choices. */
  outlined?: boolean;
  /** Of the label. */
  color?: string;
  /** Another fill. */
  style?: StyleProp<ViewStyle>;
};

export function RoundedButton({
  label,
  onPress,
  outlined = false,
  color = outlined ? colors.buttonColor : colors.primaryWhite,
  style,
}: RoundedButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, outlined && styles.outlined, style, pressed && styles.pressed]}
    >
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Pressable>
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
  pressed: { opacity: 0.7 },
  label: {
    fontFamily: fonts.bold,
    fontSize: size.buttonText,
    minWidth: moderateScale(isTablet ? 40 : 70),
    textAlign: 'center',
  },
});
