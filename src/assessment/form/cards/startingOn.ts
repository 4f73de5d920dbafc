import type { Dayjs } from 'dayjs';
import { dayText, momentOf } from '@/core/text/days';
import type { Schedule } from '../values';

/** A new start: today from this minute on, later from midnight. The end has to be chosen anew. */
export const startingOn = (startDay: string, now: Dayjs): Partial<Schedule> => ({
  startDay,
  startTime: startDay === dayText(now.valueOf()) ? now.startOf('minute').valueOf() : momentOf(startDay),
  endDay: '',
});
