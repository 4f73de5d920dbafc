import { timeChoices, timeInWords } from './times';

test.each([
  ['00:00', '12:00 AM'],
  ['09:05', '9:05 AM'],
  ['12:30', '12:30 PM'],
  ['23:59', '11:59 PM'],
  ['', ''],
])('"%s" reads "%s"', (time, words) => {
  expect(timeInWords(time)).toBe(words);
});

test('no choice leads to a time before the earliest', () => {
  const { hours, minutes, halves } = timeChoices('22:10', '10:40');
  expect([hours.length, minutes.length]).toEqual([12, 60]);
  // The morning begins at 10:40.
  expect(halves).toEqual([
    { label: 'AM', value: '10:40' },
    { label: 'PM', value: '22:10' },
  ]);

  const morning = timeChoices('10:50', '10:40');
  expect(morning.hours).toEqual([
    { label: '10', value: '10:50' },
    { label: '11', value: '11:50' },
  ]);
  expect(morning.minutes[0]).toEqual({ label: '40', value: '10:40' });

  expect(timeChoices('14:00', '13:15').halves).toEqual([{ label: 'PM', value: '14:00' }]);
});
