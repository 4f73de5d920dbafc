import { ringColor } from './ringColor';

test.each([
  [180, 'rgb(0, 71, 119)'],
  [7, 'rgb(0, 71, 119)'],
  [6, 'rgb(124, 128, 60)'],
  [5, 'rgb(247, 184, 1)'],
  [2, 'rgb(163, 0, 0)'],
  [0, 'rgb(163, 0, 0)'],
])('with %s seconds left', (seconds, color) => {
  expect(ringColor(seconds)).toBe(color);
});
