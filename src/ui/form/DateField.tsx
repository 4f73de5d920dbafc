import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { DatePicker } from '@/device/DatePicker';
import { AppIcon } from '../icons/AppIcon';
import { FormField, type FormFieldProps, fieldBox, fieldText } from './FormField';

type DateFieldProps = FormFieldProps & {
  label: string;
  /** A day is a text as "1988-05-17", the same in every time zone; an empty one is no day. */
  day: string;
  /** The first and the last day that can be chosen. */
  earliest?: string;
  latest?: string;
  onChange: (day: string) => void;
  placeholder: string;
};

/** A day, chosen from the calendar of the phone or browser. */
export function DateField({ label, required, error, day, placeholder, onChange, ...bounds }: DateFieldProps) {
  return (
    <FormField label={label} required={required} error={error}>
      <DatePicker {...bounds} label={label} day={day} onPick={onChange} style={styles.box}>
        <Text style={[styles.text, !day && styles.placeholder]}>
          {day ? dayjs(day).format('DD/MM/YYYY') : placeholder}
        </Text>
        <View style={styles.cap}>
          <AppIcon name="Date" size={18} color={colors.primaryWhite} />
        </View>
      </DatePicker>
    </FormField>
  );
}

const styles = StyleSheet.create({
  box: { ...fieldBox, alignItems: 'center', flexDirection: 'row', overflow: 'hidden' },
  text: { ...fieldText, flex: 1, paddingHorizontal: 16 },
  placeholder: { color: colors.primaryGrey },
  cap: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: colors.OldPink,
    justifyContent: 'center',
    width: moderateScale(48),
  },
});
