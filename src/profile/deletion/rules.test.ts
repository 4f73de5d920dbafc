import type { DeleteReason } from './api';
import { formatTimeLeft, isComplete, timeLeftAt } from './rules';

test.each([
  [259_200_000, 0, '72hrs 00mins 00secs'],
  [259_200_000, 3_599_100, '71hrs 00mins 01secs'],
  [1500, 0, '00hrs 00mins 01secs'],
  [1500, 1003, '00hrs 00mins 00secs'],
  [1500, 86_400_000, '00hrs 00mins 00secs'],
])('of %i ms, after %i ms %s are left', (timeLeft, passed, expected) => {
  const since = Date.UTC(2026, 0, 1);
  expect(formatTimeLeft(timeLeftAt(since + passed, { timeLeft, since }))).toBe(expected);
});

test.each<[DeleteReason | undefined, string, boolean]>([
  [undefined, '', false],
  ['NO_LONGER_NEEDED', '', true],
  ['OTHER', 'a ', false],
  ['OTHER', 'ab', true],
])('the reason %s with "%s"', (reason, text, expected) => {
  expect(isComplete(reason, text)).toBe(expected);
});
