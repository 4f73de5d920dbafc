import { areaOf, type CutChange, changeCut, wholeCut } from './cut';

const PORTRAIT = 3 / 4;

test.each<[string, number, CutChange[], object]>([
  ['a wide picture loses its sides', 1.5, [], { left: 0.25, top: 0, width: 0.5, height: 1 }],
  ['a tall one its top and foot', 0.375, [], { left: 0, top: 0.25, width: 1, height: 0.5 }],
  [
    'dragged to the right, it shows what lies left',
    1.5,
    [{ right: 0.25 }],
    { left: 0.125, top: 0, width: 0.5, height: 1 },
  ],
  [
    'a drag ends at the edge, and comes back from there',
    1.5,
    [{ right: 9 }, { right: -0.5 }],
    { left: 0.25, top: 0, width: 0.5, height: 1 },
  ],
  ['enlarged, it keeps its middle', 0.75, [{ factor: 2 }], { left: 0.25, top: 0.25, width: 0.5, height: 0.5 }],
  [
    'it never gets smaller than the frame',
    0.75,
    [{ factor: 2, down: 1 }, { factor: 0.1 }],
    { left: 0, top: 0, width: 1, height: 1 },
  ],
])('%s', (_, ratio, changes, area) => {
  const cut = changes.reduce((current, change) => changeCut(current, change, ratio, PORTRAIT), wholeCut);
  expect(areaOf(cut, ratio, PORTRAIT)).toEqual(area);
});
