import { barChart, binsOf, histogram, pieSlices, slicePath } from './geometry';

const data = (values: number[]) => values.map((value, place) => ({ label: String(place), value }));

test('the largest slice comes first and keeps the colour of its place', () => {
  expect(pieSlices(data([10, 20, 30, 15]))).toEqual([
    { start: 0, end: 144, color: '#36CE77' },
    { start: 144, end: 240, color: '#AEE249' },
    { start: 240, end: 312, color: '#41D4CE' },
    { start: 312, end: 360, color: '#D8D848' },
  ]);
  expect(pieSlices(data([0, -5]))).toEqual([]);
  expect(pieSlices(data([1, 1, 1, 1, 1, 1])).map(({ color }) => color)[5]).toBe('#D8D848');
});

test('a slice can be the whole disc, drawn in two halves', () => {
  const ends = slicePath({ start: 0, end: 360 }, [100, 100], 99).matchAll(/1 (\S+) (\S+)(?= [AZ])/g);
  expect([...ends].map(([, x, y]) => [Math.round(Number(x)), Math.round(Number(y))])).toEqual([
    [100, 199],
    [100, 1],
  ]);
});

test('bars stand as high as their values', () => {
  const { bars, canvasWidth, middle } = barChart(data([100, 80, 20, 20, 20, 20]), 350, 200);
  expect([canvasWidth, middle]).toEqual([450, 185]);
  expect(
    bars.map(({ x, y, width, height }) => [x, y, width, height].map((each) => Math.round(each * 100) / 100)),
  ).toEqual([
    [40, 20, 41.18, 150],
    [101.76, 50, 41.18, 120],
    [163.53, 140, 41.18, 30],
    [225.29, 140, 41.18, 30],
    [287.06, 140, 41.18, 30],
    [348.82, 140, 41.18, 30],
  ]);
  expect(bars.map(({ color }) => color)).toEqual(['#0A83BE', '#41D4CE', '#77EAAD', '#D8D848', '#0A83BE', '#0458A9']);
  expect(barChart(data([0, -5]), 350, 200).bars.map(({ y, height }) => [y, height])).toEqual([
    [170, 0],
    [170, 0],
  ]);
});

test.each([
  [
    [3, 12, 18, 20, 41, 50],
    5,
    [
      [3, 1],
      [10, 2],
      [20, 1],
      [30, 0],
      [40, 2],
    ],
  ],
  [[7, 7], 5, [[7, 2]]],
  [[], 5, []],
])('the numbers %j in about %d bins', (numbers, count, expected) => {
  expect(binsOf(numbers, count).map((bin) => [bin.from, bin.count])).toEqual(expected);
});

test('a histogram fills its plot', () => {
  expect(histogram([0, 5, 10], 160, 150, 2).bars).toEqual([
    { x: 0, y: 50, width: 50, height: 50 },
    { x: 50, y: 0, width: 50, height: 100 },
  ]);
});
