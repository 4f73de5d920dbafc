import { timeAgo } from './timeAgo';

const NOW = Date.UTC(2026, 0, 15);
const SECOND = 1000;

test.each<[Parameters<typeof timeAgo>[0], string]>([
  [undefined, 'N/A'],
  ['', 'N/A'],
  ['no date', 'N/A'],
  [NOW + 1, 'now'],
  [NOW - 59 * SECOND, '59s ago'],
  [NOW - 60 * SECOND, '1m ago'],
  [NOW - 3599 * SECOND, '59m ago'],
  [NOW - 3600 * SECOND, '1h ago'],
  [NOW - 86_399 * SECOND, '23h ago'],
  [NOW - 400 * 86_400 * SECOND, '400d ago'],
  [String(NOW - 60 * SECOND), '1m ago'],
  ['2026-01-14T23:00:00Z', '1h ago'],
])('the age of %s is %s', (time, age) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  expect(timeAgo(time)).toBe(age);
});
