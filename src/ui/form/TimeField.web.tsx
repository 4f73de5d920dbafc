import { StyleSheet, Text, View } from 'react-native';
import { FormField, fieldText, lockedBox } from './FormField';
import { PickedValue, PickerCap, pickedBox } from './PickedValue';
import type { TimeFieldProps } from './TimeField';
import { TimeList } from './TimeList';
import { timeChoices, timeInWords } from './times';

/** Made of lists, since a browser's own time field also offers what lies before the earliest time. */
export function TimeField({
  label,
  required,
  error,
  time,
  earliest = '00:00',
  onChange,
  placeholder,
  locked,
}: TimeFieldProps) {
  const { hours, minutes, halves } = timeChoices(time || earliest, earliest);
  const [hour = '', minute = '', half = ''] = timeInWords(time).split(/[: ]/);

  return (
    <FormField label={label} required={required} error={error}>
      <View style={[pickedBox, locked && lockedBox]}>
        {locked ? (
          <PickedValue text={timeInWords(time)} placeholder={placeholder} glyph="Time" locked />
        ) : (
          <>
            <View style={styles.lists}>
              <TimeList label={`${label}: hour`} choices={hours} chosen={hour} onChoose={onChange} />
              <Text style={fieldText}>:</Text>
              <TimeList label={`${label}: minute`} choices={minutes} chosen={minute} onChoose={onChange} />
              <TimeList label={`${label}: AM or PM`} choices={halves} chosen={half} onChoose={onChange} />
            </View>
            <PickerCap glyph="Time" />
          </>
        )}
      </View>
    </FormField>
  );
}

const styles = StyleSheet.create({
  lists: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 6, paddingHorizontal: 12 },
});
