/*
 * Draws four landscapes as lists of shapes, starting with the sky and ending with what is nearest
 * the viewer. Depth comes from that order and from scale, since nothing here sorts the shapes.
 * Repeated objects are functions of a position, and the balloon also takes a size and colours.
 * Tiled parts such as carriages and arches depend on widths that add up exactly, so their steps
 * and sizes have to be changed together.
 */
import { box, cloud, disc, ground, line, oval, pine, place, shape, stars, times, within } from './parts.mjs';

/**
 * One wing comes before the white fuselage and the other after it, which puts them on the far and
 * near sides. The peach clouds come before the uncoloured ones for the same reason.
 */
const flight = [
  ground('coral'),
  disc('yellow', 470, 120, 74),
  shape('brick', 'M0 300l120-110 80 70 110-130 130 130 80-60 120 100v60H0z'),
  cloud(90, 296, 1.7, 'peach'),
  cloud(330, 316, 2, 'peach'),
  cloud(560, 304, 1.8, 'peach'),
  cloud(200, 340, 1.7),
  cloud(460, 350, 1.8),
  cloud(320, 358, 1.4),
  cloud(20, 350, 1.6),
  cloud(640, 350, 1.6),
  place(
    300,
    150,
    [
      shape('steel', 'M-10-14l-50-74h30l76 74z'),
      shape('blue', 'M-150-6l-36-60h34l50 48z'),
      shape('white', 'M-166-8Q-150-28-90-28H90q60 2 78 32-14 24-78 26H-80Q-150 26-166-8z'),
      shape('blue', 'M118-22q34 6 44 20h-40q-8-8-4-20z'),
      times(8, (index) => disc('blue', -84 + index * 24, -6, 6)),
      shape('steel', 'M30 12L-50 98h-36l36-86z'),
      shape('turquoise', 'M-130 4l-50 26h26l70-20z'),
    ],
    { turn: -12 },
  ),
];

/**
 * A carriage is 128 wide and the calls are 134 apart, leaving gaps of 6. The front car starts at
 * 442, one more step after 308, and repeats the window spacing of 29.
 */
const carriage = (x) => [
  box('pink', x, 122, 128, 52, 6),
  times(4, (index) => box('cream', x + 10 + index * 29, 132, 21, 18, 3)),
  box('white', x, 158, 128, 6),
  disc('plum', x + 26, 176, 8),
  disc('plum', x + 102, 176, 8),
];

/**
 * The arches are one path drawn from right to left. A bay takes 20 + 88 + 20 = 128, and five bays
 * make 640. Bay 0 goes down at x 640, crosses to 620, arches over to 532 and climbs back to y 212
 * at x 512, where bay 1 begins. Neighbouring halves join into piers 40 wide.
 */
const viaduct = [
  ground('sky'),
  disc('white', 540, 70, 34),
  shape('steel', 'M0 190L110 50l90 120 90-90 120 150 90-130 140 140v130H0z'),
  shape('white', 'M110 50l38 50-22-4-18 14-20-16-14 0zM290 80l34 44-24-4-16 10-22-20zM500 100l34 36-20 0-14 10-18-14z'),
  shape('green', 'M0 230q140-50 300 0t340-30v160H0z'),
  shape('teal', 'M0 300q160-40 330 0t310-30v90H0z'),
  [60, 110, 296, 420, 560, 606].map((x, index) => pine(x, 320 + (index % 2) * 10, 0.8, 'forest')),
  shape(
    'sand',
    `M0 182h640v30${times(5, (index) => `H${640 - index * 128}v130h-20V266a44 44 0 0 0-88 0v76h-20V212`).join('')}H0z`,
  ),
  box('wood', 0, 180, 640, 10),
  carriage(40),
  carriage(174),
  carriage(308),
  shape('pink', 'M442 122h80q50 10 62 52H442z'),
  shape('cream', 'M520 130q28 6 40 24h-40z'),
  times(2, (index) => box('cream', 454 + index * 29, 132, 21, 18, 3)),
  shape('white', 'M442 158h136l4 6H442z'),
  disc('plum', 468, 176, 8),
  disc('plum', 550, 176, 8),
];

/**
 * The round part has radius 70 around 0, -24, and the point below it is at y 76.
 */
const BALLOON = 'M0 76Q-70 20-70-24a70 70 0 0 1 140 0Q70 20 0 76z';
/**
 * Stripes come from layering: a full box in the main colour, an oval 46 to either side in the
 * second, then one of 18 in the main colour again. The box is larger than the outline on every
 * side, so no part of the envelope stays unpainted. Ropes are drawn first, and the basket hides
 * their lower ends.
 */
const balloon = (name, x, y, size, main, second) =>
  place(
    x,
    y,
    [
      line('bark', 3, 'M-18 60l6 44M18 60l-6 44'),
      within(name, BALLOON, [
        box(main, -80, -100, 160, 180),
        oval(second, 0, -10, 46, 100),
        oval(main, 0, -10, 18, 100),
        box('white', -80, -22, 160, 10),
      ]),
      box('wood', -16, 98, 32, 24, 5),
      box('bark', -18, 96, 36, 7, 3),
    ],
    { size },
  );

/**
 * Each balloon gives within a different name. Size scales the ropes and basket too, so the
 * envelope's radius is 87.5 at 1.25 and 21 at 0.3.
 */
const balloons = [
  ground('cream'),
  disc('yellow', 96, 90, 40),
  shape('peach', 'M0 220l70-30h60l20 30h90l40-50h70l30 60h80l40-40h60l80 30v140H0z'),
  shape('coral', 'M0 286q100-50 220-20t220-10 200-6v110H0z'),
  shape('brick', 'M0 336l60-60h40l30 44q200-30 330 0l40-70h50l30 60 60 10v40H0z'),
  balloon('left', 176, 184, 0.8, 'blue', 'turquoise'),
  balloon('middle', 340, 136, 1.25, 'pink', 'yellow'),
  balloon('right', 524, 130, 0.7, 'teal', 'white'),
  balloon('far', 56, 176, 0.35, 'coral', 'white'),
  balloon('farther', 446, 224, 0.3, 'violet', 'white'),
];

/**
 * The tent's front and side share the apex at 300, 142. The logs come after the flames to cover
 * their base.
 */
const camping = [
  ground('navy'),
  stars(44, 170),
  disc('cream', 540, 76, 32),
  shape('blue', 'M0 210l90-100 70 70 100-110 140 150 80-70 160 90v60H0z'),
  shape('steel', 'M260 70l38 42-22-2-14 10-20-12-14 0z'),
  ground('turquoise', 214),
  line('mint', 5, 'M150 236h50M420 232h60M450 246h70'),
  ground('forest', 262),
  [30, 78, 130, 590, 630].map((x, index) => pine(x, 280 + (index % 2) * 8, 1.3 - (index % 2) * 0.3, 'teal')),
  shape('orange', 'M190 312L300 142l110 170z'),
  shape('coral', 'M300 142l110 170h52L330 142z'),
  shape('cream', 'M300 186l46 126h-92z'),
  shape('yellow', 'M300 186l-46 126h-18z'),
  line('bark', 5, 'M300 142l-8-12M300 142l12-12'),
  place(520, 316, [
    oval('teal', 0, 4, 86, 18),
    shape('coral', 'M-30 0q-14-40 14-66 0 18 12 20-2-30 14-44 4 30 20 48 10 24-4 42z'),
    shape('yellow', 'M-14 0q-8-24 12-42 20 22 12 42z'),
    line('wood', 11, 'M-36 8L36-4M-36-4L36 8'),
  ]),
];

/**
 * Adding a picture anywhere but at the end shifts the index of those after it.
 */
export default [flight, viaduct, balloons, camping];
