import { Pressable, StyleSheet } from 'react-native';

type CardButtonProps = {
  /** The card's headline. */
  label: string | undefined;
  onPress: () => void;
};

/** Lies over a card and opens it: a button with all of the card's texts in it would be read out as one long name. */
export const CardButton = ({ label, onPress }: CardButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.cover, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, borderRadius: 10 },
  pressed: { backgroundColor: '#FFFFFF4D' },
});
