import { ringSlice, sliceAt, slicesOf } from './ringSlice';

const ring = { center: 100, inner: 40, outer: 80 };

test.each([
  ['right of the top', 120, 50, 0],
  ['below', 100, 160, 1],
  ['left of the top', 60, 70, 2],
  ['in the hole', 100, 90, -1],
  ['beside the ring', 10, 10, -1],
])('a press %s', (_, x, y, place) => {
  expect(sliceAt(slicesOf([25, 50, 25]), ring, x, y)).toBe(place);
});

test('round corners shrink until they fit into a narrow slice', () => {
  const [narrow = { start: 0, end: 0 }, wide = narrow] = slicesOf([0.4, 99.6]);
  expect(ringSlice(wide, ring, 5).inset).toBe(5);
  const { path, inset } = ringSlice(narrow, ring, 5);
  expect(inset).toBeCloseTo(0.5, 1);
  expect(path).not.toMatch(/NaN/);
});
