import dayjs from 'dayjs';

/** The periods that lists can be narrowed to. */
export const periods = [
  { value: '', label: 'All' },
  { value: 'TODAY', label: 'Today' },
  { value: 'YESTERDAY', label: 'Yesterday' },
  { value: 'LAST7DAYS', label: 'Last 7 Days' },
  { value: 'LAST30DAYS', label: 'Last 30 Days' },
  { value: 'LAST90DAYS', label: 'Last 90 Days' },
  { value: 'LAST365DAYS', label: 'Last 365 Days' },
] as const;

export type Period = (typeof periods)[number]['value'];

const lengths = { LAST7DAYS: 7, LAST30DAYS: 30, LAST90DAYS: 90, LAST365DAYS: 365 };

/**
 * The first and the last moment of a period, in local time; 0 stands for no limit.
 * With `countsToday` today is one of the last seven days, else it comes on top of them.
 */
export function boundsOf(period: Period, { countsToday = false } = {}) {
  if (!period) return { fromDate: 0, toDate: 0 };
  const today = dayjs();
  const last = period === 'YESTERDAY' ? today.subtract(1, 'day') : today;
  const isLong = period !== 'TODAY' && period !== 'YESTERDAY';
  const first = isLong ? last.subtract(lengths[period] - (countsToday ? 1 : 0), 'day') : last;
  return { fromDate: first.startOf('day').valueOf(), toDate: last.endOf('day').valueOf() };
}
