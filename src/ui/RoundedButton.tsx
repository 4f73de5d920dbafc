import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';

type RoundedButtonProps = {
  label: string;
  onPress: () => void;
  /** Of the label. */
  color?: string;
  /** Another fill or a border. */
  style?: StyleProp<ViewStyle>;
};

export function RoundedButton({ label, onPress, color = colors.primaryWhite, style }: RoundedButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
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
  pressed: { opacity: 0.7 },
  label: {
    fontFamily: fonts.bold,
    fontSize: size.buttonText,
    minWidth: moderateScale(isTablet ? 40 : 70),
    textAlign: 'center',
  },
});
