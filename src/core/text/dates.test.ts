import { paddedDate } from './dates';

const noon = new Date('2026-03-05T12:00').getTime();

test.each([
  [noon, '05 Mar 2026'],
  [String(noon), '05 Mar 2026'],
  ['2026-03-05', '05 Mar 2026'],
  [0, ''],
  [undefined, ''],
  ['soon', ''],
])('the date of %p is "%s"', (time, shown) => expect(paddedDate(time)).toBe(shown));
