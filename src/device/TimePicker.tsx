import dayjs from 'dayjs';
import { PhonePicker, type PickerButtonProps } from './PhonePicker';

type TimePickerProps = PickerButtonProps & {
  /** A time of day is a text as "14:05"; an empty one is none. */
  time: string;
  earliest: string;
  onPick: (time: string) => void;
};

/** On any day, since only the time counts. */
const dateOf = (time: string) => dayjs(`2000-01-01T${time}`).toDate();

export const TimePicker = ({ time, earliest, onPick, ...button }: TimePickerProps) => (
  <PhonePicker
    {...button}
    mode="time"
    chosen={time}
    start={() => dateOf(time > earliest ? time : earliest)}
    minimumDate={dateOf(earliest)}
    onPick={(date) => {
      const picked = dayjs(date).format('HH:mm');
      // An Android clock knows no minimum.
      onPick(picked < earliest ? earliest : picked);
    }}
  />
);
