/*
 * Draws four scenes as nested arrays of SVG strings, painted in the order in which they are
 * listed. Helpers for things that recur either draw around their own origin through place or, like
 * books and wheel, work directly in picture coordinates. The exported order decides the number
 * each picture gets in its file name.
 */
import { box, cloud, disc, figure, ground, line, onlooker, place, portrait, shape, times, tree } from './parts.mjs';

/**
 * No colour equals its neighbour, not even from the last back to the first, so books standing side
 * by side differ wherever a row starts.
 */
const spines = [
  'blue',
  'yellow',
  'coral',
  'turquoise',
  'white',
  'pink',
  'blue',
  'green',
  'cream',
  'coral',
  'teal',
  'yellow',
];
/**
 * Sets a row of books on the line y, starting at x. The varied sizes come from the index and
 * `first`, so every run draws the same row.
 */
const books = (x, y, count, first) => {
  let left = x;
  return times(count, (index) => {
    // Widths are 15, 19 or 23 and heights run from 54 to 72, below the 78 of the shelf's back.
    // With `first` 0, the second book is 19 wide and 60 high.
    const width = 15 + ((index * 7 + first) % 3) * 4;
    const height = 54 + ((index * 5 + first) % 4) * 6;
    const book = box(spines[(index + first) % spines.length], left, y - height, width, height, 2);
    // The running edge relies on times calling back in order from 0; the 2 is the gap between
    // books.
    left += width + 2;
    return book;
  });
};

/**
 * The uprights follow the books because they cover the ends of rows that run under them: the first
 * row ends at 201, the upright starts at 196. In the chair, the front box is painted after the
 * figure to hide the hips, and the open book comes last, over the hands.
 */
const library = [
  ground('bark'),
  [98, 188, 278].map((y, shelf) => [
    box('umber', 0, y - 78, 640, 78),
    books(14, y, 9, shelf * 5),
    books(216, y, 10, shelf * 3 + 2),
    books(440, y, 9, shelf * 4 + 1),
    box('wood', 0, y, 640, 12),
  ]),
  box('wood', 196, 0, 14, 300),
  box('wood', 420, 0, 14, 300),
  ground('teal', 290),
  line('sand', 9, 'M486 310L540 30M556 310L592 30M498 250h66M508 196h62M518 142h60M528 88h58'),
  place(
    300,
    312,
    [
      box('coral', -114, -166, 92, 160, 40),
      box('brick', -90, -52, 150, 50, 14),
      figure({
        head: [14, -150],
        neck: [-6, -108],
        hip: [-14, -54],
        arms: ['26 -78, 56 -96', '18 -70, 52 -84'],
        legs: ['56 -52, 66 -4', '44 -48, 48 0'],
        top: 'yellow',
        trousers: 'blue',
        shoes: 'white',
        tail: true,
      }),
      box('coral', -104, -82, 132, 82, 22),
      line('brick', 6, 'M-82-60H6'),
      place(66, -102, [
        shape('white', 'M0 0l-22-28 6-8L6-10l30-22 4 8z'),
        shape('navy', 'M-24-26L0 6l42-28 2 6L0 14-28-22z'),
      ]),
    ],
    { size: 1.1 },
  ),
];

/**
 * The ellipse is written out by hand because oval can only fill, not outline. The desk from 326 is
 * painted last to cover the lower part of the pupils.
 */
const classroom = [
  ground('cream'),
  box('wood', 60, 24, 520, 216, 8),
  box('forest', 74, 38, 492, 188),
  line('white', 6, 'M120 190l60-110 60 110zM180 80v110'),
  disc('yellow', 460, 110, 20),
  '<ellipse cx="460" cy="110" rx="72" ry="38" fill="none" stroke="#fff" stroke-width="4"/>',
  disc('turquoise', 400, 90, 9),
  disc('coral', 528, 124, 11),
  line('white', 6, 'M420 186h80M420 204h50'),
  portrait('teacher', 322, 262, 190),
  line('blue', 22, 'M266 226L246 190'),
  line('amber', 17, 'M246 190l-10-24'),
  line('white', 6, 'M236 164l-8-16'),
  onlooker(110, 276, { hair: 'plum', top: 'coral' }),
  onlooker(250, 276, { hair: 'bark', top: 'turquoise' }),
  onlooker(390, 276, { hair: 'plum', top: 'yellow' }),
  onlooker(530, 276, { hair: 'bark', top: 'pink' }),
  line('pink', 20, 'M562 326l14-70'),
  line('amber', 15, 'M578 244l4-34'),
  ground('wood', 326),
];

const wheel = (x) => [disc('plum', x, 290, 33), disc('steel', x, 290, 15)];

/**
 * Each face is centred in its window, 31 in from the left edge of a pane 62 wide, and both step by
 * 74.
 */
const schoolBus = [
  ground('turquoise'),
  cloud(76, 76, 0.8),
  cloud(560, 70, 0.9),
  box('white', 300, 84, 320, 200),
  shape('brick', 'M284 88l40-36h272l40 36zM420 60l44-36 44 36z'),
  times(6, (index) => box('steel', 322 + index * 50, 112, 28, 40, 3)),
  tree(40, 284, 1.3, 'teal'),
  ground('plum', 276),
  line('white', 6, 'M10 344h70M150 344h70M290 344h70M430 344h70M570 344h70'),
  shape('yellow', 'M84 130q0-24 24-24h330q22 0 22 24v60l60 10q20 4 20 24v64H84z'),
  box('plum', 84, 212, 456, 9),
  box('plum', 84, 236, 376, 7),
  times(4, (index) => [
    box('ice', 104 + index * 74, 128, 62, 58, 6),
    disc(['amber', 'umber', 'honey', 'amber'][index], 135 + index * 74, 166, 19),
    shape(['plum', 'bark', 'plum', 'bark'][index], `M${114 + index * 74} 166a21 21 0 0 1 42 0q-24-2-30-12-2 8-12 12z`),
    line('plum', 3.5, `M${131 + index * 74} 168v1M${143 + index * 74} 168v1`),
  ]),
  box('ice', 402, 128, 50, 72, 6),
  disc('cream', 528, 236, 9),
  box('coral', 76, 262, 20, 14, 4),
  wheel(170),
  wheel(442),
];

const hat = (x, y, turn, size = 1) =>
  place(
    x,
    y,
    [
      shape('navy', 'M-34 4v28q34 20 68 0V4z'),
      shape('blue', 'M0-26L70 0 0 26-70 0z'),
      line('yellow', 5, 'M0 0l48 8v28'),
      disc('yellow', 48, 42, 8),
    ],
    { turn, size },
  );

/**
 * The sleeve starts 130 below the origin, which puts its end under the picture's lower edge for
 * the positions used here.
 */
const hand = (x, y, colour, skin, turn) =>
  place(
    x,
    y,
    [
      line(colour, 34, 'M0 130V60'),
      line(skin, 24, 'M0 56V24'),
      line(skin, 9, 'M-10 22l-8-24M-3 16l-2-30M5 16l5-28M12 24l14-16'),
    ],
    { turn },
  );

/**
 * The yellow disc has the colour of the ground, so only a cream band 110 wide remains of the
 * larger one.
 */
const graduation = [
  ground('yellow'),
  disc('cream', 320, 400, 340),
  disc('yellow', 320, 400, 230),
  hat(120, 116, -18, 1.1),
  hat(318, 84, 8, 1.3),
  hat(520, 124, 22, 1.1),
  hat(222, 186, 14, 0.8),
  hat(424, 196, -14, 0.8),
  hand(70, 254, 'blue', 'amber', -8),
  hand(190, 270, 'blue', 'umber', 4),
  hand(316, 250, 'blue', 'honey', -4),
  hand(450, 272, 'blue', 'amber', 6),
  hand(574, 252, 'blue', 'umber', 10),
  [
    [40, 60],
    [220, 50],
    [420, 60],
    [600, 60],
    [60, 190],
    [330, 170],
    [600, 210],
  ].map(([x, y], index) =>
    place(x, y, box(['pink', 'turquoise', 'coral'][index % 3], -5, -8, 10, 16, 2), { turn: index * 40 }),
  ),
];

export default [library, classroom, schoolBus, graduation];
