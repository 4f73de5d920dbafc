import type { Dayjs } from 'dayjs';
import type { Schedule } from '../values';

/** A new start: today from this minute on, later from midnight. The end has to be chosen anew. */
export const startingOn = (startDay: string, now: Dayjs): Partial<Schedule> => ({
  startDay,
  startTime: startDay === now.format('YYYY-MM-DD') ? now.format('HH:mm') : '00:00',
  endDay: '',
});
