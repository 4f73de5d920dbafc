import dayjs from 'dayjs';
import { dayText, momentOf } from '@/core/text/days';
import { DateField } from '@/ui/form/DateField';
import { TextField } from '@/ui/form/TextField';
import { TimeField } from '@/ui/form/TimeField';
import { type Schedule, type ScheduleErrors, shownStart } from '../values';
import { FormCard } from './FormCard';
import { startingOn } from './startingOn';

type ScheduleCardProps = {
  value: Schedule;
  /** Gets only what has changed. */
  onChange: (part: Partial<Schedule>) => void;
  errors: ScheduleErrors;
};

/** When an assessment can be taken, and for how long. */
export function ScheduleCard({ value, onChange, errors }: ScheduleCardProps) {
  const { endDay, startTime, duration } = value;
  const startDay = shownStart(value);
  const now = dayjs();
  const today = dayText();

  return (
    <FormCard title="Schedule Assessment">
      <DateField
        label="Select Start Date"
        required
        placeholder="Start Date"
        day={startDay}
        earliest={today}
        onChange={(day) => onChange(startingOn(day, dayjs()))}
        error={errors.startDay}
      />
      <DateField
        label="Select End Date"
        required
        placeholder="End Date"
        day={endDay}
        earliest={startDay}
        locked={!startDay}
        onChange={(day) => onChange({ endDay: day })}
        error={errors.endDay}
      />
      <TimeField
        label="Select Start Time"
        required
        placeholder="Start Time"
        time={startTime ? dayjs(startTime).format('HH:mm') : ''}
        earliest={startDay === today ? now.format('HH:mm') : undefined}
        locked={!startDay}
        onChange={(time) => onChange({ startTime: momentOf(startDay, time) })}
        error={errors.startTime}
      />
      <TextField
        label="Test Duration (in seconds)"
        required
        placeholder="_ _"
        inputMode="numeric"
        value={duration}
        onChangeText={(text) => onChange({ duration: text.replace(/\D/g, '').slice(0, 4) })}
        error={errors.duration}
      />
    </FormCard>
  );
}
