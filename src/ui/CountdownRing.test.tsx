import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { CountdownRing } from './CountdownRing';

const [[, leaveFront] = []] = jest.mocked(AppState.addEventListener).mock.calls;

test.each([
  ['goes on while the phone sleeps', 40, true, 50],
  ['cannot be stopped by setting the date back', -86_400, false, 90],
  ['is not cut short by setting the date ahead', 86_400, false, 90],
])('the countdown %s', (_, dateMovesBy, sleeps, left) => {
  jest.useFakeTimers();
  render(<CountdownRing seconds={100} onEnd={jest.fn()} />);
  if (sleeps) leaveFront?.('background');
  jest.setSystemTime(Date.now() + dateMovesBy * 1000);
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByRole('timer', { name: `${left} seconds left` })).toBeTruthy();
});
