import { act, render, screen } from '@testing-library/react-native';
import { CountdownRing } from './CountdownRing';

test.each([
  ['goes on while the phone sleeps', 40, 50],
  ['cannot be stopped by setting the date back', -86_400, 90],
])('the countdown %s', (_, dateMovesBy, left) => {
  jest.useFakeTimers();
  render(<CountdownRing seconds={100} onEnd={jest.fn()} />);
  jest.setSystemTime(Date.now() + dateMovesBy * 1000);
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByRole('timer', { name: `${left} seconds left` })).toBeTruthy();
});
