import { momentsOf, type PickedDays, tapDay } from './dayRange';

test.each<[string, PickedDays, string, PickedDays]>([
  [
    'completes a begun range',
    { startDate: '2026-03-05' },
    '2026-03-09',
    { startDate: '2026-03-05', endDate: '2026-03-09' },
  ],
  [
    'completes it backwards',
    { startDate: '2026-03-05' },
    '2026-02-28',
    { startDate: '2026-02-28', endDate: '2026-03-05' },
  ],
  [
    'makes a range of one day',
    { startDate: '2026-03-05' },
    '2026-03-05',
    { startDate: '2026-03-05', endDate: '2026-03-05' },
  ],
  [
    'begins anew after a whole one',
    { startDate: '2026-03-05', endDate: '2026-03-09' },
    '2026-03-07',
    { startDate: '2026-03-07' },
  ],
])('a tap %s', (_, picked, day, expected) => {
  expect(tapDay(picked, day)).toEqual(expected);
});

test('a range covers its last day whole, also where it was stored as moments', () => {
  const noon = new Date(2026, 2, 5, 12).getTime();
  const expected = { from: new Date(2026, 2, 5).getTime(), until: new Date(2026, 2, 6).getTime() - 1 };
  expect(momentsOf({ startDate: '2026-03-05', endDate: '2026-03-05' })).toEqual(expected);
  expect(momentsOf({ startDate: noon, endDate: noon })).toEqual(expected);
});
