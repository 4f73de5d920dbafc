import { act, render, screen } from '@testing-library/react-native';
import { ActiveAssessmentModal } from './ActiveAssessmentModal';
import { formatTime } from './TimeLeft';

const HOUR = 3_600_000;

test.each([
  ['3 days and 4 hours', 76 * HOUR, '3 days'],
  ['one day', 24 * HOUR, '1 day'],
  ['less than a day', 24 * HOUR - 1, '23:59:59'],
  ['hours, minutes and seconds', 2 * HOUR + 307_000, '02:05:07'],
  ['less than a second', 999, ''],
  ['the past', -5000, ''],
  ['a date that cannot be read', Number.NaN, ''],
])('time left: %s', (_, milliseconds, text) => {
  expect(formatTime(milliseconds)).toBe(text);
});

test('counts down each second', () => {
  jest.useFakeTimers({ now: 0 });
  const noop = () => {};
  render(
    <ActiveAssessmentModal visible assignmentData={{ endDate: 61_000 }} onAttemptNow={noop} onRemindLater={noop} />,
  );
  expect(screen.getByText('Time left: 00:01:01')).toBeTruthy();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Time left: 00:00:59')).toBeTruthy();
  jest.useRealTimers();
});
