/*
 * Draws four scenes as nested arrays of SVG strings, with distant things first and near things
 * last. Hills, water and ice are painted at the point in that order where they must hide the foot
 * of what stands behind them. Helpers draw around an origin of their own, and place puts them into
 * the picture.
 */
import { box, cloud, disc, figure, ground, line, oval, place, shape, tree } from './parts.mjs';

/**
 * The fish faces right, its nose at 26 and its tail reaching back to -40 from the origin.
 */
const fish = (x, y, colour, size = 1) =>
  place(x, y, [shape(colour, 'M-24 0Q0-24 26 0 0 24-24 0zM-20 0l-20-14v28z'), disc('plum', 12, -3, 3)], { size });

const whale = [
  ground('blue'),
  shape('turquoise', 'M90 0h120l-70 360H-40zM340 0h70l60 360H300z'),
  shape('navy', 'M0 320q120-40 260-10t380-20v70H0z'),
  shape(
    'steel',
    'M120 190Q170 84 340 92q110 6 150 70 24 30 56 10 10-36 50-46-2 26-20 40 24 8 34 34-40 8-66-16-30 34-90 62-110 50-220 34Q130 264 120 190z',
  ),
  shape('white', 'M120 196q110 26 236 8-24 62-134 76Q134 262 120 196z'),
  line('steel', 5, 'M160 218q70 12 150 2M176 240q50 10 110 2'),
  shape('blue', 'M300 216q50 14 62 76-54-6-84-66z'),
  disc('navy', 196, 174, 8),
  line('navy', 5, 'M126 196q36 12 62 4'),
  disc('white', 90, 120, 8),
  disc('white', 70, 92, 12),
  disc('white', 96, 62, 6),
  fish(520, 78, 'yellow'),
  fish(574, 106, 'yellow', 0.8),
  fish(484, 112, 'coral', 0.8),
  line('coral', 13, 'M560 340q-10-40 4-70M560 316l24-26M556 320l-22-24'),
  line('pink', 11, 'M50 340q10-40-4-66M50 310l22-20'),
  line('teal', 11, 'M604 344q-16-40 4-60t0-50M90 346q14-30 0-50'),
];

/**
 * The origin is the hub, and the foot lies 180 times `size` below it: at y 150 and size 0.75 that
 * is 285. Only the blades take `turn`, so the tower stays upright; the disc at the end covers the
 * blade roots.
 */
const turbine = (x, y, size, turn) =>
  place(
    x,
    y,
    [
      shape('white', 'M-5 0h10l5 180h-20z'),
      [0, 120, 240].map((angle) =>
        place(0, 0, shape('white', 'M-5 0q-14-40 2-112 14 40 7 112z'), { turn: turn + angle }),
      ),
      disc('steel', 0, 0, 10),
    ],
    { size },
  );

/**
 * The first turbine precedes the meadow hill, which hides its foot, and the other two precede the
 * green hill for the same reason.
 */
const wind = [
  ground('turquoise'),
  disc('cream', 500, 96, 46),
  cloud(110, 82, 0.9),
  cloud(400, 130, 0.7),
  turbine(430, 150, 0.75, 24),
  shape('meadow', 'M0 250q120-60 300-20t340-30v160H0z'),
  turbine(232, 132, 1.1, 8),
  turbine(566, 166, 0.9, 50),
  shape('green', 'M0 296q200-60 380-10t260-16v90H0z'),
  tree(66, 296, 0.9, 'teal'),
  tree(110, 292, 0.6, 'teal'),
  place(376, 318, [
    box('white', -32, -36, 64, 36),
    shape('brick', 'M-40-34L0-66l40 32z'),
    box('blue', -8, -22, 16, 22),
  ]),
];

/**
 * figure always faces right, so the second person is mirrored to look at the sapling. The watering
 * can sits in the same group and flips along with the hands; the falling drops lie outside it and
 * use picture coordinates.
 */
const planting = [
  ground('peach'),
  disc('white', 320, 170, 134),
  shape('green', 'M0 250q170-30 330-10t310-14v134H0z'),
  shape('bark', 'M0 306q170-20 330-6t310-10v70H0z'),
  oval('umber', 320, 302, 70, 16),
  line('umber', 8, 'M320 300V170M320 220l26-22M320 236l-26-20'),
  shape(
    'green',
    'M320 176q-40-4-40-44 40 4 40 44 0-46 42-50 0 44-42 50zM346 198q4-28 32-30 0 28-32 30zM294 216q-28-2-30-30 28 2 30 30z',
  ),
  place(
    176,
    226,
    figure({
      head: [26, -78],
      neck: [12, -38],
      hip: [-16, 16],
      arms: ['46 -8, 82 14', '36 4, 76 28'],
      legs: ['24 32, 10 72', '10 60, -38 72'],
      top: 'blue',
      trousers: 'navy',
      shoes: 'yellow',
      skin: 'umber',
    }),
    { size: 1.15 },
  ),
  place(
    474,
    226,
    [
      figure({
        head: [22, -88],
        neck: [10, -46],
        hip: [-4, 10],
        arms: ['40 -24, 66 -10', '36 -10, 66 -4'],
        legs: ['4 42, 4 76', '-16 42, -18 76'],
        top: 'pink',
        trousers: 'blue',
        shoes: 'white',
        tail: true,
      }),
      place(82, 4, [
        shape('turquoise', 'M-24-20h44v44h-44z'),
        line('turquoise', 8, 'M20 10l28-28M-20-18q20-34 38 0'),
        line('teal', 5, 'M46-26l10 14'),
      ]),
    ],
    { size: 1.1, mirrored: true },
  ),
  line('turquoise', 5, 'M326 200l-4 10M336 212l-4 10'),
];

/**
 * The water from 188 covers the base of the mountains at 190. Within the bear, the sand legs come
 * before the cream body so that they appear to be on its far side.
 */
const polarBear = [
  ground('ice'),
  disc('coral', 470, 120, 60),
  shape('white', 'M0 190l80-70 60 40 70-90 90 120zM430 190l80-56 50 30 80-60v86z'),
  shape('sky', 'M210 70l90 120h-60zM140 160l30-40 20 70h-30z'),
  ground('turquoise', 188),
  shape('steel', 'M94 268h450l-60 58H170z'),
  shape('white', 'M70 262l60-30h400l40 30-30 18H120z'),
  place(310, 166, [
    shape('sand', 'M30 10h42v78H36zM-30 20h40l-4 68h-36z'),
    shape(
      'cream',
      'M-104 10Q-110-46-30-50 70-62 106-24q22 26 8 118H76q2-40-12-50-50 12-96 0-4 20-2 50h-40q-2-40-30-84z',
    ),
    shape('cream', 'M-70-34q-30-34-66-26-30 8-38 30l-24 12q-8 14 6 22l50 8 64 10z'),
    disc('cream', -122, -60, 12),
    disc('sand', -122, -60, 5),
    disc('plum', -196, -13, 7),
    disc('plum', -152, -28, 4.5),
    line('wood', 3, 'M-186 2q14 4 24-2'),
  ]),
  line('white', 6, 'M40 300h50M570 296h50M260 344h70M60 220h40M560 226h50'),
];

/**
 * These positions become environment-1 to environment-4.
 */
export default [whale, wind, planting, polarBear];
