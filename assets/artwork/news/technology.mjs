/*
 * Assembles four scenes from lists of shapes, with later entries painted over earlier ones. Small
 * functions return lists of their own for things that recur, and these are nested in a scene as
 * they are. Several parts agree only through matching numbers: phones with the belt, rotors with
 * the drone's arm, and circuit lines with the pads at their ends. Change such a number in one
 * place and its partner has to change too.
 */
import { box, cloud, disc, ground, line, shape, times } from './parts.mjs';

/**
 * The bottom edge is 236 + 24 = 260, the top of the belt, and the screen is inset by 8 on both
 * sides.
 */
const phone = (x) => [box('navy', x, 236, 62, 24, 5), box('turquoise', x + 8, 240, 46, 8, 3)];

/**
 * Every arm segment starts where the one before it ended, at 452, 138 and 300, 92, and the discs
 * are drawn afterwards to cover those joints. The wider orange line under the yellow one shows as
 * an edge of 6. The claw hangs over the phone at 330.
 */
const robotArm = [
  ground('blue'),
  times(4, (index) => box('navy', 30 + index * 160, 40, 110, 90, 8)),
  times(4, (index) =>
    line(['turquoise', 'yellow', 'pink', 'turquoise'][index], 5, `M${48 + index * 160} 100l20-24 18 14 24-28`),
  ),
  ground('navy', 280),
  box('steel', 0, 260, 640, 30),
  times(11, (index) => disc('navy', 20 + index * 60, 275, 9)),
  phone(40),
  phone(180),
  phone(330),
  phone(540),
  line('orange', 46, 'M500 270L452 138'),
  line('yellow', 34, 'M500 270L452 138'),
  line('yellow', 28, 'M452 138L300 92'),
  line('yellow', 20, 'M300 92L354 172'),
  disc('white', 452, 138, 26),
  disc('blue', 452, 138, 11),
  disc('white', 300, 92, 20),
  disc('blue', 300, 92, 8),
  shape('white', 'M440 290a60 54 0 0 1 120 0z'),
  line('white', 9, 'M356 176l-20 22 8 22M356 176l30 16-6 26'),
  line('pink', 5, 'M328 226l-14-8M396 226l14-8'),
];

/**
 * Colour, indent and length of each row, from top to bottom.
 */
const codeLines = [
  ['pink', 0, 60],
  ['turquoise', 20, 96],
  ['yellow', 40, 70],
  ['white', 40, 120],
  ['turquoise', 20, 50],
  ['pink', 0, 84],
];

/**
 * Row 3 of the code runs from x 292 to 412 at y 181. Six rows end at y 227, and a seventh would
 * land on 250, the lower edge of the screen.
 */
const coding = [
  ground('grape'),
  box('lilac', 52, 40, 150, 170, 6),
  box('navy', 62, 50, 130, 150),
  disc('cream', 150, 92, 22),
  disc('navy', 142, 86, 19),
  [
    [82, 72],
    [96, 130],
    [170, 150],
    [124, 174],
    [84, 176],
  ].map(([x, y]) => disc('white', x, y, 2.5)),
  line('lilac', 6, 'M127 50v150M62 126h130'),
  shape('violet', 'M520 118l120 168H420z'),
  ground('wood', 286),
  box('bark', 0, 286, 640, 12),
  box('plum', 216, 74, 268, 190, 12),
  box('navy', 228, 86, 244, 166, 4),
  codeLines.map(([colour, indent, length], index) => line(colour, 9, `M${252 + indent} ${112 + index * 23}h${length}`)),
  shape('steel', 'M196 264h308l22 24H174z'),
  box('white', 310, 268, 80, 8, 4),
  line('yellow', 8, 'M584 288V170l-56-66'),
  shape('yellow', 'M498 122l48-48q18 14 14 34l-30 26q-18 2-32-12z'),
  box('yellow', 554, 280, 60, 12, 6),
  box('coral', 112, 246, 40, 44, 6),
  line('coral', 7, 'M112 256q-18 0-16 14 2 10 16 10'),
  line('lilac', 4, 'M124 236q-6-8 0-16M140 236q-6-8 0-16'),
];

/**
 * The shaft starts at y 120 to meet the drone's arm at 122, whose ends at 190 and 460 are the two
 * values passed in.
 */
const propeller = (x) => [
  line('plum', 8, `M${x} 120V96`),
  line('white', 8, `M${x - 52} 94h104`),
  disc('plum', x, 94, 7),
];

const drone = [
  ground('sky'),
  cloud(90, 90, 0.9),
  cloud(570, 130, 0.8),
  shape('meadow', 'M0 240q160-50 320-10t320-20v150H0z'),
  shape('green', 'M0 270q180-40 330 0t310-24v114H0z'),
  line(
    'meadow',
    8,
    'M60 360q20-60 70-96M170 360q10-50 40-94M280 360q0-50 6-84M400 360q-10-40-30-76M520 360q-20-40-60-80M630 350q-30-40-80-76',
  ),
  box('white', 470, 196, 70, 54),
  shape('brick', 'M458 200l47-38 47 38z'),
  box('blue', 494, 220, 22, 30),
  line('plum', 13, 'M190 122h270'),
  propeller(190),
  propeller(460),
  shape('blue', 'M264 106q60-34 122 0l14 34q-74 30-150 0z'),
  disc('turquoise', 325, 132, 15),
  disc('navy', 325, 132, 7),
  line('plum', 4, 'M288 150v44M362 150v44'),
  box('wood', 274, 192, 102, 74, 4),
  box('cream', 314, 192, 22, 74),
  shape('pink', 'M325 186q-24-26-30-6 0 10 30 6 24-26 30-6 0 10-30 6z'),
];

/**
 * Seven lines leave each side of the chip 22 apart and fan out to 33 apart, because bend is one
 * and a half times offset.
 */
const traces = times(7, (index) => {
  // Runs from -66 to 66, with the middle line at 0.
  const offset = (index - 3) * 22;
  const bend = offset * 1.5;
  // For index 0 the top line goes from x 254 to 221, and the left one from y 114 to 81. The
  // remainders by 90 give the side lines uneven ends without random numbers, so every run draws
  // the same picture.
  return [
    `M${320 + offset} 100V70l${bend - offset}-26V0`,
    `M${320 + offset} 260v30l${bend - offset} 26v44`,
    `M240 ${180 + offset}H180l-40 ${bend - offset}H${(index * 37) % 90}`,
    `M400 ${180 + offset}h60l40 ${bend - offset}h${140 - ((index * 53) % 90)}`,
  ].join('');
});

/**
 * The pads repeat the remainder formulas from traces, and their step of 33 is 22 × 1.5, which puts
 * them on the line ends. Pins are drawn as bars right across and the body then covers them,
 * leaving 6 showing at either end.
 */
const chip = [
  ground('forest'),
  line('teal', 7, traces.join('')),
  times(7, (index) => [
    disc('yellow', (index * 37) % 90, 180 + (index - 3) * 33, 8),
    disc('yellow', 640 - ((index * 53) % 90), 180 + (index - 3) * 33, 8),
  ]),
  times(7, (index) => line('yellow', 9, `M${254 + index * 22} 92v176M232 ${114 + index * 22}h176`)),
  box('plum', 238, 98, 164, 164, 14),
  box('navy', 262, 122, 116, 116, 8),
  shape('turquoise', 'M328 134l-40 54h26l-8 38 42-56h-26z'),
  disc('turquoise', 254, 114, 5),
  box('navy', 66, 44, 70, 40, 5),
  box('navy', 510, 280, 80, 40, 5),
  box('coral', 520, 36, 24, 52, 12),
  box('coral', 556, 36, 24, 52, 12),
  box('steel', 76, 284, 60, 34, 17),
];

export default [robotArm, coding, drone, chip];
