import dayjs from 'dayjs';
import { startingOn } from './startingOn';

test.each([
  ['2026-03-05', '2026-03-05T14:05'],
  ['2026-03-06', '2026-03-06T00:00'],
])('an assessment that starts on %s starts at %s, and ends on a day yet to be chosen', (startDay, time) => {
  const startTime = dayjs(time).valueOf();
  expect(startingOn(startDay, dayjs('2026-03-05T14:05:40'))).toEqual({ startDay, startTime, endDay: '' });
});
