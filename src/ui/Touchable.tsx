import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';

type TouchableProps = Omit<PressableProps, 'style'> & { ref?: Ref<View>; style?: StyleProp<ViewStyle> };

/** A button of any look, which fades while it is pressed. */
export const Touchable = ({ style, ...props }: TouchableProps) => (
  <Pressable accessibilityRole="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
});
