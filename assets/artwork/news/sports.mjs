/*
 * Composes four scenes, each a list ordered from the background forwards. Poses are given to
 * figure as joint coordinates in the figure's own space, and place then moves and scales the whole
 * body. Props such as the baton, the ball and the shadows are mostly set in canvas coordinates
 * instead, so they don't follow when a body is moved. The repeated floats, net cords and stripes
 * are calculated from an index.
 */
import { box, disc, figure, ground, line, oval, place, shape, times, within } from './parts.mjs';

/**
 * The stride that both relay runners share. Each figure spreads it first and adds its own arms and
 * clothes, so a change here alters both.
 */
const sprint = {
  head: [28, -94],
  neck: [14, -54],
  hip: [0, 4],
  legs: ['-8 44, -50 50', '38 22, 36 66'],
};

/**
 * The baton is drawn last, in canvas coordinates, to bridge the two hands. The rear hand is at 176
 * + 92 × 1.35, about 300, and the front one at 448 - 76 × 1.35, about 345, while the baton runs
 * from 298 to 352.
 */
const relay = [
  ground('sky'),
  ground('meadow', 60),
  times(21, (index) => disc('green', 10 + index * 32, 80 + (index % 2) * 14, 11)),
  box('white', 0, 106, 640, 20),
  ground('brick', 126),
  line('white', 5, 'M0 170h640M0 232h640M0 306h640'),
  oval('umber', 190, 306, 80, 9),
  oval('umber', 470, 306, 80, 9),
  place(
    176,
    212,
    figure({
      ...sprint,
      arms: ['-16 -34, -34 -12', '50 -44, 92 -56'],
      top: 'blue',
      trousers: 'navy',
      shoes: 'yellow',
      skin: 'umber',
    }),
    { size: 1.35 },
  ),
  place(
    448,
    212,
    figure({
      ...sprint,
      arms: ['-34 -44, -76 -52', '34 -24, 62 -42'],
      top: 'blue',
      trousers: 'navy',
      shoes: 'yellow',
      tail: true,
    }),
    { size: 1.35 },
  ),
  line('yellow', 12, 'M298 130l54 12'),
];

/**
 * Two families of diagonals, 32 apart and 260 high to match the top of the grass. The second
 * starts 260 further left, and 30 cords are enough because the last pair still reaches x 668, past
 * the right edge, at top and bottom.
 */
const net = times(30, (index) => `M${index * 32} 0l-260 260M${index * 32 - 260} 0l260 260`);

/**
 * The outline given to within repeats the white disc's centre and radius of 60. The outer patches
 * run past that edge, so disc and outline must change together.
 */
const football = [
  ground('teal'),
  line('forest', 3, net.join('')),
  ground('green', 260),
  times(4, (index) => shape('meadow', `M${index * 180 - 20} 260h90l-30 100h-110z`)),
  line('white', 7, 'M0 262h640'),
  line('white', 18, 'M48 262V34H592V262'),
  place(
    150,
    190,
    figure({
      head: [52, -76],
      neck: [28, -44],
      hip: [-18, -16],
      arms: ['66 -62, 108 -82', '60 -28, 104 -50'],
      legs: ['-58 -10, -96 12', '-46 18, -88 40'],
      top: 'yellow',
      trousers: 'plum',
      shoes: 'coral',
      skin: 'umber',
    }),
    { size: 1.3 },
  ),
  line('white', 7, 'M488 208l46 36M504 180l30 14M468 228l30 36'),
  disc('white', 430, 162, 60),
  within('ball', 'M370 162a60 60 0 1 1 120 0 60 60 0 1 1-120 0z', [
    shape(
      'plum',
      'M430 138l24 17-9 28h-30l-9-28zM404 98h52l-26 18zM482 130l16 50-22-14zM378 130l-16 50 22-14zM456 226l20-36 6 34zM404 226l-20-36-6 34z',
    ),
    line('plum', 4, 'M430 138v-22M454 155l22-8M445 183l16 20M415 183l-16 20M406 155l-22-8'),
  ]),
];

/**
 * Seventeen floats at steps of 40 run from 0 to 640, so the end ones are half outside the canvas.
 */
const lane = (y) => times(17, (index) => disc(index % 2 ? 'pink' : 'white', index * 40, y, 8));
/**
 * Drawn swimming to the right. The cap is painted over the head but sits 4 further back, which
 * leaves a sliver of skin 3 wide at the front.
 */
const swimmer = (x, y, cap, skin) =>
  place(
    x,
    y,
    [
      line('white', 8, 'M-176-26l-26-6M-180 0h-36M-176 26l-26 6'),
      line(skin, 17, 'M-70-11L-150-18M-70 11L-150 16'),
      line(skin, 17, 'M24-22L74-40 136-34M20 24L-26 44-64 36'),
      shape(skin, 'M-76-20Q-20-18 20-32q24 6 24 32t-24 32Q-20 18-76 20z'),
      shape('navy', 'M-92-18Q-50-22-10-21V21Q-50 22-92 18z'),
      line('navy', 7, 'M-14-14L22-20M-14 14L22 20'),
      disc(skin, 54, 0, 21),
      disc(cap, 50, 0, 22),
      line('white', 6, 'M152-50l14-10M158-34h20M152-18l14 10'),
    ],
    { size: 0.9 },
  );

/**
 * Swimmers are 112 apart, and each rope lies 58 below the swimmer before it.
 */
const swimming = [
  ground('turquoise'),
  line('mint', 7, 'M40 60h60M110 30h40M30 160h50M500 180h60M30 316h70'),
  swimmer(410, 74, 'yellow', 'amber'),
  lane(132),
  swimmer(290, 186, 'pink', 'umber'),
  lane(244),
  swimmer(430, 298, 'white', 'honey'),
];

/**
 * The bat's group has its origin at -50, -28, where one arm ends, so its turn pivots in the hands.
 * It comes before the figure, so the arms lie over the handle, and the helmet comes last to cover
 * the head.
 */
const cricket = [
  ground('cream'),
  disc('yellow', 540, 96, 44),
  shape('meadow', 'M0 190q160-30 330-10t310-10v190H0z'),
  ground('green', 216),
  shape('sand', 'M150 360l70-100h300l110 100z'),
  oval('wood', 338, 314, 104, 10),
  line('bark', 9, 'M474 306V186M500 306V186M526 306V186'),
  line('yellow', 7, 'M470 180h28M503 180h28'),
  place(
    330,
    200,
    [
      place(-50, -28, [box('wood', -9, -128, 18, 96, 5), box('sand', 2, -128, 7, 96, 3), line('navy', 10, 'M0-32V0')], {
        turn: -52,
      }),
      figure({
        head: [-18, -98],
        neck: [-4, -56],
        hip: [8, 6],
        arms: ['-30 -34, -50 -28', '-26 -24, -56 -34'],
        legs: ['40 40, 44 84', '-22 40, -32 84'],
        top: 'blue',
        trousers: 'white',
        shoes: 'navy',
        skin: 'amber',
      }),
      shape('navy', 'M-40-98a22 22 0 0 1 44 0l-44 2h-14z'),
    ],
    { size: 1.3 },
  ),
  disc('pink', 134, 186, 16),
  line('white', 5, 'M108 172L60 152M104 190H46M112 206l-46 16'),
];

export default [relay, football, swimming, cricket];
