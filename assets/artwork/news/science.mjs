/*
 * Builds four pictures as nested lists of drawing pieces on a canvas 640 units wide and about 360
 * high. The lists run from back to front, because SVG paints later elements over earlier ones, so
 * moving an entry changes what hides what. Groups given to place are drawn around their own origin
 * and then positioned as a whole. Everything is computed once, when the module loads, and the
 * finished lists are exported together.
 */
import { box, disc, figure, ground, line, oval, pine, place, shape, stars, times, within } from './parts.mjs';

/**
 * The three tripod legs meet at 338, 202 and come before the telescope group placed at 338, 186,
 * so the tube covers the joint. Move one and the other has to follow.
 */
const stargazing = [
  ground('grape'),
  shape('violet', 'M0 40Q200 140 640 20v60Q300 190 0 130z'),
  stars(60, 260),
  place(520, 96, [
    disc('yellow', 0, 0, 34),
    line('coral', 9, 'M-56 16Q0 22 56-16'),
    shape('yellow', 'M-34 0a34 34 0 0 1 68 0z'),
  ]),
  line('white', 4, 'M96 60l-44 30'),
  disc('white', 98, 58, 5),
  shape('plum', 'M0 300q160-60 330-24t310-16v100H0z'),
  pine(40, 296, 0.9, 'forest'),
  pine(92, 288, 0.6, 'forest'),
  pine(600, 280, 0.8, 'forest'),
  line('lilac', 9, 'M338 202l-50 96M338 202l54 94M338 202v100'),
  place(
    338,
    186,
    [
      shape('white', 'M-70-20H70v40H-70z'),
      shape('turquoise', 'M70-28h64v56H70z'),
      box('blue', 128, -32, 14, 64, 5),
      box('pink', -84, -14, 22, 28, 4),
      box('blue', -20, -20, 12, 40),
    ],
    { turn: -32 },
  ),
  place(
    228,
    244,
    figure({
      head: [10, -40],
      neck: [0, -2],
      hip: [-4, 46],
      arms: ['20 16, 48 0', '16 24, 42 14'],
      legs: ['-12 74, -14 100', '6 74, 4 100'],
      top: 'coral',
      trousers: 'blue',
      tail: true,
    }),
    { size: 0.95 },
  ),
];

const bubble = (colour, x, y, radius) => disc(colour, x, y, radius);

/**
 * Jar heights make up for their tops, so they all stand on the shelf at 96: jar 0 has 52 + 44 and
 * jar 1 has 62 + 34. The liquids in the rack work the same way, with -90 + 72 and -76 + 58 both
 * ending at -18. The flask and rack are placed at y 288, the top of the bench, so negative y
 * measures height above it.
 */
const laboratory = [
  ground('yellow'),
  box('orange', 0, 96, 640, 12),
  times(5, (index) =>
    box(
      ['coral', 'white', 'teal', 'blue', 'white'][index],
      40 + index * 40,
      52 + (index % 2) * 10,
      28,
      44 - (index % 2) * 10,
      5,
    ),
  ),
  box('white', 520, 50, 34, 46, 5),
  box('coral', 564, 58, 34, 38, 5),
  ground('navy', 296),
  box('blue', 0, 288, 640, 14),
  shape('white', 'M288 60h64v70l74 136q8 24-16 24H230q-24 0-16-24l74-136z'),
  shape('turquoise', 'M264 194h112l40 74q6 14-10 14H234q-16 0-10-14z'),
  bubble('mint', 290, 224, 10),
  bubble('mint', 340, 250, 14),
  bubble('mint', 330, 212, 6),
  line('steel', 10, 'M282 60h76'),
  bubble('white', 318, 40, 8),
  place(130, 288, [
    disc('white', 0, -56, 56),
    box('white', -15, -146, 30, 60),
    shape('pink', 'M-50-56h100a50 50 0 0 1-100 0z'),
    line('steel', 8, 'M-20-146h40'),
    disc('rose', -12, -30, 8),
    disc('rose', 14, -40, 5),
  ]),
  place(520, 288, [
    line('bark', 8, 'M-80-4V-150M80-4V-150'),
    box('wood', -90, -120, 180, 16, 5),
    box('wood', -90, -16, 180, 16, 5),
    ['coral', 'green', 'violet'].map((colour, index) => [
      box('white', -68 + index * 50, -156, 36, 144, 18),
      box(colour, -62 + index * 50, -90 + index * 14, 24, 72 - index * 14, 12),
    ]),
  ]),
];

/**
 * A circle of radius 130 around 460, 180, made of two half arcs because an SVG arc that ends where
 * it starts draws nothing. The white disc of radius 144 on the same centre leaves a rim of 14.
 */
const DISH = 'M330 180a130 130 0 1 1 260 0 130 130 0 1 1-260 0z';
/**
 * Both ovals sit near the group's origin, so size and turn act on them together and the off-centre
 * inner one swings round with its cell.
 */
const cell = (x, y, size, turn, outer, inner) =>
  place(x, y, [oval(outer, 0, 0, 44, 32), oval(inner, 6, 2, 16, 12)], { size, turn });

const microscope = [
  ground('mint'),
  shape('turquoise', 'M200 226L360 70v220z'),
  disc('white', 460, 180, 144),
  within('dish', DISH, [
    ground('peach'),
    cell(400, 120, 1, 20, 'coral', 'brick'),
    cell(500, 110, 1.1, -20, 'rose', 'pink'),
    cell(450, 196, 1.3, 8, 'coral', 'brick'),
    cell(552, 190, 1, 70, 'coral', 'brick'),
    cell(368, 212, 0.9, 80, 'rose', 'pink'),
    cell(524, 272, 1.1, 10, 'rose', 'pink'),
    cell(418, 282, 1, -24, 'coral', 'brick'),
  ]),
  line('navy', 20, 'M172 104q88 22 70 120-6 38-44 58'),
  place(
    150,
    140,
    [
      box('blue', -22, -70, 44, 100, 8),
      box('navy', -16, -96, 32, 30, 5),
      box('steel', -15, 30, 30, 26, 4),
      box('turquoise', -22, -40, 44, 10),
    ],
    { turn: 22 },
  ),
  box('navy', 70, 226, 130, 14, 6),
  box('pink', 100, 218, 44, 8, 3),
  box('navy', 62, 280, 200, 26, 13),
  disc('yellow', 232, 196, 15),
];

const fossil = [
  ground('sky'),
  disc('yellow', 560, 50, 26),
  shape('sand', 'M0 62q200-22 640 6v292H0z'),
  shape('wood', 'M0 112q220 24 400 0t240 12v236H0z'),
  shape('umber', 'M0 296q180-30 360 0t280-16v80H0z'),
  line('sand', 6, 'M30 160h40M560 190h50M90 260h30M520 264h40M44 210h20'),
  disc('bark', 296, 196, 118),
  disc('cream', 296, 196, 104),
  line('wood', 13, 'M296 196q14-14 22 4 4 26-24 30-38-2-38-38 4-48 50-50 58 4 62 62-4 66-72 70-78-6-80-82 4-62 60-84'),
  times(15, (index) => {
    // Fifteen ribs take steps of a seventeenth of a circle, which leaves a gap at the upper left.
    // Angles grow clockwise because y points down: rib 0 at -1.7 radians is just left of the top,
    // and rib 14 at about 3.47 is on the left.
    const angle = (index / 17) * 2 * Math.PI - 1.7;
    // The centre 296, 196 is repeated from the shell's discs and must move with them.
    const at = (radius) => `${296 + Math.cos(angle) * radius} ${196 + Math.sin(angle) * radius}`;
    // Ribs end at radius 100, inside the cream disc's 104.
    return line('wood', 6, `M${at(84)}L${at(100)}`);
  }),
  place(
    468,
    152,
    [
      box('blue', 56, -11, 130, 22, 11),
      box('steel', 30, -16, 36, 32, 4),
      shape('cream', 'M30-16q-36-6-52 6l8 6-10 8 10 6-6 6q20 8 50 0z'),
    ],
    { turn: -24 },
  ),
  place(84, 316, [line('brick', 13, 'M0 0V-92'), shape('ice', 'M-22-112h40q22 0 46 24-26-8-46-6h-40z')], { turn: 24 }),
];

/**
 * The pictures carry no names here, so an importer can tell them apart only by position.
 */
export default [stargazing, laboratory, microscope, fossil];
