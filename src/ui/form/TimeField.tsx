import { TimePicker } from '@/device/TimePicker';
import { FormField, type FormFieldProps, lockedBox } from './FormField';
import { PickedValue, pickedBox } from './PickedValue';
import { timeInWords } from './times';

export type TimeFieldProps = FormFieldProps & {
  label: string;
  /** A time of day is a text as "14:05"; an empty one is none. */
  time: string;
  /** The first that can be chosen. */
  earliest?: string;
  onChange: (time: string) => void;
  placeholder: string;
  /** Shows the time, and takes no other. */
  locked?: boolean;
};

/** A time of day, chosen from the phone's clock. */
export const TimeField = ({
  label,
  required,
  error,
  time,
  earliest = '00:00',
  onChange,
  placeholder,
  locked,
}: TimeFieldProps) => (
  <FormField label={label} required={required} error={error}>
    <TimePicker
      label={label}
      time={time}
      earliest={earliest}
      onPick={onChange}
      disabled={locked}
      style={[pickedBox, locked && lockedBox]}
    >
      <PickedValue text={timeInWords(time)} placeholder={placeholder} glyph="Time" locked={locked} />
    </TimePicker>
  </FormField>
);
