import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { RadioMark } from '@/ui/form/RadioMark';
import { TextField } from '@/ui/form/TextField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type TextInputWithButtonsProps = {
  id: number;
  /** Its place among the options, from 1. */
  option: number;
  optionTxt: string;
  /** It is the right answer. */
  selected: boolean;
  onToggle: (id: number) => void;
  onChangeText: (id: number, text: string) => void;
  showRemoveButton: boolean;
  onRemove: (id: number) => void;
};

/** One of the answers that a question offers. */
export function TextInputWithButtons({
  id,
  option,
  optionTxt,
  selected,
  onToggle,
  onChangeText,
  showRemoveButton,
  onRemove,
}: TextInputWithButtonsProps) {
  const choose = () => onToggle(id);

  return (
    <TextField
      placeholder={`Enter option ${option}`}
      value={optionTxt}
      onChangeText={(text) => onChangeText(id, text)}
      leading={
        <Pressable
          accessibilityRole="radio"
          accessibilityLabel={`Option ${option} is correct`}
          aria-checked={selected}
          hitSlop={6}
          onPress={choose}
          {...pressOnSpace(choose)}
          style={[styles.end, styles.start]}
        >
          <RadioMark chosen={selected} color={colors.OldPink} />
        </Pressable>
      }
      trailing={
        showRemoveButton && (
          <Touchable accessibilityLabel={`Remove option ${option}`} onPress={() => onRemove(id)} style={styles.end}>
            <AppIcon name="Minus_Bold" size={18} color={colors.deleteBtn} />
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  end: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', width: 44 },
  start: { marginRight: -14 },
});
