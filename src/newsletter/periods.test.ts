import dayjs from 'dayjs';
import { boundsOf, type Period } from './periods';

const format = (time: number) => (time ? dayjs(time).format('D MMM HH:mm:ss.SSS') : 'none');

test.each<[Period, string, string, string]>([
  // from, the same where today counts, to
  ['', 'none', 'none', 'none'],
  ['TODAY', '4 Mar', '4 Mar', '4 Mar'],
  ['YESTERDAY', '3 Mar', '3 Mar', '3 Mar'],
  ['LAST7DAYS', '25 Feb', '26 Feb', '4 Mar'],
  ['LAST365DAYS', '4 Mar', '5 Mar', '4 Mar'],
])('%s', (period, from, fromCountingToday, to) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 15, 30) });
  const starts = [boundsOf(period), boundsOf(period, { countsToday: true })].map(({ fromDate }) => format(fromDate));
  const starting = (day: string) => (day === 'none' ? day : `${day} 00:00:00.000`);
  expect(starts).toEqual([starting(from), starting(fromCountingToday)]);
  expect(format(boundsOf(period).toDate)).toBe(to === 'none' ? to : `${to} 23:59:59.999`);
});
