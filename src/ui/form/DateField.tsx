import dayjs from 'dayjs';
import { DatePicker } from '@/device/DatePicker';
import { FormField, type FormFieldProps, lockedBox } from './FormField';
import { PickedValue, pickedBox } from './PickedValue';

type DateFieldProps = FormFieldProps & {
  label: string;
  /** A day is a text as "1988-05-17", the same in every time zone; an empty one is no day. */
  day: string;
  /** The first and the last day that can be chosen. */
  earliest?: string;
  latest?: string;
  onChange: (day: string) => void;
  placeholder: string;
  /** Of the day on show. */
  format?: string;
  /** Shows the day, and takes no other. */
  locked?: boolean;
};

/** A day, chosen from the calendar of the phone or browser. */
export const DateField = ({
  label,
  required,
  error,
  day,
  placeholder,
  format = 'DD/MM/YYYY',
  onChange,
  locked,
  ...bounds
}: DateFieldProps) => (
  <FormField label={label} required={required} error={error}>
    <DatePicker
      {...bounds}
      label={label}
      day={day}
      onPick={onChange}
      disabled={locked}
      style={[pickedBox, locked && lockedBox]}
    >
      <PickedValue text={day && dayjs(day).format(format)} placeholder={placeholder} glyph="Date" locked={locked} />
    </DatePicker>
  </FormField>
);
