/*
 * Lays out four scenes as back-to-front lists of shapes. Some positions are worked out from an
 * index: the stack of containers, the row of flags and the bridge's hangers. Those formulas repeat
 * numbers that are also written into nearby paths, so the ship, poles and cable must be kept in
 * step with them. The lists are built once on loading and exported in a fixed order.
 */
import { box, cloud, disc, ground, house, line, place, shape, stars, times, water, within } from './parts.mjs';

const containers = [
  'yellow',
  'turquoise',
  'coral',
  'white',
  'blue',
  'yellow',
  'pink',
  'turquoise',
  'white',
  'coral',
  'yellow',
];
/**
 * Three ribs stand 10 apart and run from 6 to 21 below the top, inside the height of 27.
 */
const container = (colour, x, y) => [
  box(colour, x, y, 50, 27, 2),
  line('navy', 2, `M${x + 15} ${y + 6}v15M${x + 25} ${y + 6}v15M${x + 35} ${y + 6}v15`),
];

/**
 * The crane's cable ends at 382, 110, the middle of the hanging container's top edge. The second
 * stretch of water comes after the hull, so it overlaps the keel.
 */
const harbour = [
  ground('peach'),
  disc('yellow', 120, 130, 52),
  cloud(250, 90, 0.9),
  shape('coral', 'M0 232l60-22 70 10 60-14 90 26z'),
  line('navy', 12, 'M560 250V70M624 250V70M560 150h64'),
  line('navy', 10, 'M640 74H350M560 70l32-34 48 36M592 38L400 74'),
  line('navy', 4, 'M382 76v34'),
  container('pink', 357, 110),
  water('turquoise', 232),
  containers.map((colour, index) => {
    // Six containers go in the bottom row, four in the next and one on top in column 1. An
    // eleventh index or beyond would also get column 1, level 2, and land on the same spot.
    const [column, level] = index < 6 ? [index, 0] : index < 10 ? [index - 6, 1] : [1, 2];
    // Steps of 53 and 30 leave gaps of 3 around boxes of 50 by 27. Index 7 is column 1, level 1,
    // at 225, 160.
    return container(colour, 172 + column * 53, 190 - level * 30);
  }),
  shape('white', 'M96 218v-84h58v84z'),
  shape('blue', 'M104 144h50v14h-50zM112 134v-28h26v28z'),
  box('coral', 112, 106, 26, 10),
  shape('blue', 'M78 216h470l-34 72H108z'),
  shape('brick', 'M97 262h429l-12 26H108z'),
  water('blue', 284, -30),
  line('turquoise', 5, 'M70 318h60M250 328h90M450 314h70'),
];

/**
 * The cloth is 80 wide and 52 high at its edges. The emblem is an already drawn piece, painted on
 * top.
 */
const waving = (colour, emblem) => [shape(colour, 'M0 0q20-10 40 0t40 0v52q-20 10-40 0t-40 0z'), emblem];
const flags = [
  waving('blue', disc('yellow', 40, 27, 13)),
  waving('violet', shape('white', 'M0 17q20-10 40 0t40 0v18q-20 10-40 0t-40 0z')),
  waving('yellow', shape('teal', 'M0 0l34 28L0 52z')),
  waving('coral', shape('white', 'M40 10l5 12h13l-10 9 4 13-12-8-12 8 4-13-10-9h13z')),
  waving('teal', shape('white', 'M30 0q5-2 10 0l6 2v52l-6-2q-5-2-10-3z')),
];

/**
 * The door is painted over the fifth window, and the step at 296 covers the feet of the rest.
 */
const assembly = [
  ground('mint'),
  cloud(90, 90, 0.9),
  cloud(580, 110, 0.8),
  shape('white', 'M236 172a84 84 0 0 1 168 0z'),
  line('steel', 5, 'M320 88v84M278 100q-14 30-14 72M362 100q14 30 14 72'),
  line('yellow', 8, 'M320 84V62'),
  box('white', 130, 170, 380, 140),
  box('steel', 116, 164, 408, 18, 3),
  times(9, (index) => box('sky', 150 + index * 40, 194, 20, 116)),
  box('blue', 300, 228, 40, 82, 20),
  box('steel', 100, 296, 440, 14),
  ground('turquoise', 310),
  flags.map((flag, index) => {
    // Five poles from 38 to 534 leave room for the last flag, which ends at 617.
    const x = 38 + index * 124;
    // The flag starts 3 to the right, at the edge of a pole 6 wide.
    return [line('navy', 6, `M${x} 340V146`), disc('yellow', x, 142, 6), place(x + 3, 156, flag)];
  }),
];

const hangers = times(27, (index) => {
  const x = 8 + index * 24;
  // Gives the height of a hanger's top. Outside the towers it follows the straight cable, which
  // falls 176 over 160, or 1.1 per unit. Between them it is a parabola whose lowest point, 224 at
  // x 320, matches the middle of the cable's curve.
  const sag = x < 160 ? 250 - 1.1 * x : x > 480 ? 250 - 1.1 * (640 - x) : 84 + 140 * (1 - ((x - 320) / 160) ** 2);
  // At x 8 the slope gives 241.2, below the hanger's foot, so the limit turns that hanger into a
  // line of no length.
  return `M${x} ${Math.min(sag, 240)}V240`;
});

/**
 * The openings in the towers are coral shapes, not holes, so they must change with the ground
 * colour. The deck comes last and hides the hangers' feet.
 */
const bridge = [
  ground('coral'),
  disc('yellow', 320, 196, 104),
  disc('cream', 320, 196, 74),
  [
    [0, 60, 90],
    [54, 44, 130],
    [92, 60, 70],
    [420, 50, 84],
    [506, 48, 140],
    [548, 56, 96],
    [598, 50, 120],
  ].map(([x, width, height]) => house(x, 262, width, height, 'brick', 'yellow')),
  ground('grape', 258),
  line('yellow', 5, 'M250 282h140M276 304h88M296 326h48'),
  line('plum', 3, hangers.join('')),
  line('plum', 7, 'M0 250L160 74Q320 374 480 74L640 250'),
  shape('plum', 'M146 62h28v236h-28zM466 62h28v236h-28z'),
  shape('coral', 'M154 92h12v40h-12zM154 148h12v60h-12zM474 92h12v40h-12zM474 148h12v60h-12z'),
  box('plum', 0, 236, 640, 14),
];

/**
 * A circle of radius 240 around 320, 330, so most of its lower half falls below the canvas. The
 * blue disc behind it is 22 larger and shows as a halo.
 */
const EARTH = 'M80 330a240 240 0 1 1 480 0 240 240 0 1 1-480 0z';
const earth = [
  ground('navy'),
  stars(46, 250),
  disc('blue', 320, 330, 262),
  within('earth', EARTH, [
    ground('turquoise'),
    shape('green', 'M110 200q50-70 130-84 46 4 34 34-40 10-30 40 40 10 20 44-36 20-40 70l-60 60-80-30z'),
    shape('green', 'M338 104q60-10 110 30 60 40 90 100l-10 70q-40 10-60-30-50-4-60-40-50-10-46-50-34-30-24-80z'),
    shape('green', 'M290 270q50-20 80 20 10 40-20 80h-50q-30-50-10-100z'),
    line('white', 16, 'M210 150h90M260 172h60M430 220h80M150 270h50M350 258h50'),
  ]),
  disc('cream', 92, 90, 34),
  disc('sand', 82, 82, 8),
  disc('sand', 104, 100, 6),
  place(
    514,
    92,
    [
      line('steel', 6, 'M-70 0H70'),
      shape('yellow', 'M-96-20h52v40h-52zM44-20h52v40H44z'),
      line('navy', 3, 'M-70-20v40M70-20v40M-96 0h52M44 0h52'),
      box('white', -22, -26, 44, 52, 6),
      line('coral', 6, 'M-14 38q14 12 28 0M0 28v14'),
    ],
    { turn: -20 },
  ),
];

export default [harbour, assembly, bridge, earth];
