import dayjs from 'dayjs';
import { plainDate } from '@/core/text/dates';
import { type Day, dayText } from '@/core/text/days';

/** From one day to another, both included. */
export type DayRange = { startDate: Day; endDate: Day };

const DEFAULT_DAYS_BACK = 60;

export const defaultRange = (): DayRange => ({
  startDate: dayText(dayjs().subtract(DEFAULT_DAYS_BACK, 'day').valueOf()),
  endDate: dayText(),
});

/** As "1 Mar 2026 to 5 Mar 2026". */
export const rangeLabel = ({ startDate, endDate }: DayRange) => `${plainDate(startDate)} to ${plainDate(endDate)}`;

/** From the first to the last millisecond, by the clock of this device. */
export const momentsOf = ({ startDate, endDate }: DayRange) => ({
  from: dayjs(startDate).startOf('day').valueOf(),
  until: dayjs(endDate).endOf('day').valueOf(),
});

/** What is picked of a range: after the first tap, it has no end yet. */
export type PickedDays = { startDate: Day; endDate?: Day };

/** A tap completes a begun range, in whichever direction, or begins a new one. */
export function tapDay(picked: PickedDays | null, day: string): PickedDays {
  if (!picked || picked.endDate !== undefined) return { startDate: day };
  const { startDate } = picked;
  return day < dayText(startDate) ? { startDate: day, endDate: startDate } : { startDate, endDate: day };
}

/** The days of a month in rows of seven, from Sunday (0) or Monday (1); undefined are the places outside the month. */
export function weeksOf(month: string, firstWeekday: 0 | 1): (string | undefined)[][] {
  const first = dayjs(month).startOf('month');
  const before = (first.day() - firstWeekday + 7) % 7;
  const places = Math.ceil((before + first.daysInMonth()) / 7) * 7;
  const days = Array.from({ length: places }, (_, place) => {
    const day = first.add(place - before, 'day');
    return day.isSame(first, 'month') ? day.format('YYYY-MM-DD') : undefined;
  });
  return Array.from({ length: places / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7));
}
