import dayjs from 'dayjs';
import { DateField } from '@/ui/form/DateField';
import { TextField } from '@/ui/form/TextField';
import { TimeField } from '@/ui/form/TimeField';
import type { Schedule, ScheduleErrors } from '../values';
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
  const { startDay, endDay, startTime, duration } = value;
  const now = dayjs();
  const today = now.format('YYYY-MM-DD');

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
        time={startTime}
        earliest={startDay === today ? now.format('HH:mm') : undefined}
        locked={!startDay}
        onChange={(time) => onChange({ startTime: time })}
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
