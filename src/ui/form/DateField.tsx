import dayjs from 'dayjs';
import { type Day, dayText } from '@/core/text/days';
import { DatePicker } from '@/device/DatePicker';
import { FormField, type FormFieldProps, lockedBox } from './FormField';
import { PickedValue, pickedBox } from './PickedValue';

type DateFieldProps = FormFieldProps & {
  label: string;
  day: Day;
  /** The first and the last day that can be chosen. */
  earliest?: string;
  latest?: string;
  /** Gets another day than the one on show. In a browser it can be typed: see `dayError`. */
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
}: DateFieldProps) => {
  const shown = day ? dayText(day) : '';

  return (
    <FormField label={label} required={required} error={error}>
      <DatePicker
        {...bounds}
        label={label}
        day={shown}
        onPick={(picked) => picked !== shown && onChange(picked)}
        disabled={locked}
        style={[pickedBox, locked && lockedBox]}
      >
        <PickedValue text={shown && dayjs(day).format(format)} placeholder={placeholder} glyph="Date" locked={locked} />
      </DatePicker>
    </FormField>
  );
};
