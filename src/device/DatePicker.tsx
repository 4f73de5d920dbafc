import dayjs from 'dayjs';
import { PhonePicker, type PickerButtonProps } from './PhonePicker';

export type DatePickerProps = PickerButtonProps & {
  /** A day is a text as "1988-05-17", the same in every time zone; an empty one is no day. */
  day: string;
  earliest?: string;
  latest?: string;
  onPick: (day: string) => void;
};

const dateOf = (day: string | undefined) => (day ? dayjs(day).toDate() : undefined);
const dayOf = (date: Date) => dayjs(date).format('YYYY-MM-DD');

export function DatePicker({ day, earliest = '', latest, onPick, ...button }: DatePickerProps) {
  function start() {
    // A day that was set before there were bounds may lie outside them.
    if (day && day >= earliest && (!latest || day <= latest)) return dayjs(day).toDate();
    const today = dayOf(new Date());
    return dayjs(latest ?? (today < earliest ? earliest : today)).toDate();
  }

  return (
    <PhonePicker
      {...button}
      mode="date"
      chosen={day}
      start={start}
      minimumDate={dateOf(earliest)}
      maximumDate={dateOf(latest)}
      onPick={(date) => onPick(dayOf(date))}
    />
  );
}
