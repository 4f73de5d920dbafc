/*
 * Draws the closed state of a choice field: one line of text with an arrow, or a greyed box
 * without the arrow when locked. It knows nothing of the list, as the owner decides in `onPress`
 * what opens.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { fieldBox, fieldText, lockedBox } from './FormField';

type ChoiceBoxProps = {
  /** What a screen reader says before the text. */
  label: string;
  /** What is chosen. */
  text?: string;
  /**
   * Used only while `text` is undefined; an empty text would leave the box blank. With the label
   * "Country" and the placeholder "Choose", a screen reader gets "Country: Choose".
   */
  placeholder: string;
  locked: boolean;
  onPress: () => void;
};

/** Opens the list of a field. */
export const ChoiceBox = ({ label, text, placeholder, locked, onPress }: ChoiceBoxProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label}: ${text ?? placeholder}`}
    disabled={locked}
    onPress={onPress}
    style={[styles.box, locked && lockedBox]}
  >
    <Text numberOfLines={1} style={[styles.text, text === undefined && styles.placeholder]}>
      {text ?? placeholder}
    </Text>
    {!locked && <AppIcon name="Down" size={14} color={colors.primaryGrey} />}
  </Pressable>
);

/**
 * `lockedBox` follows `box` in the style array, so its two colours replace those of `fieldBox`.
 */
const styles = StyleSheet.create({
  box: { ...fieldBox, alignItems: 'center', flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  text: { ...fieldText, flex: 1 },
  placeholder: { color: colors.primaryGrey },
});
