/*
 * Draws four scenes as nested arrays of SVG strings in a space 640 wide and 360 high. They are
 * built once, when the module loads, and stay arrays until join flattens them into one picture.
 * Their order is the paint order, so a later entry covers an earlier one.
 */
import { box, cloud, disc, ground, house, line, oval, place, plant, portrait, shape, times } from './parts.mjs';

/**
 * The box comes after the fruit and hides each disc below 272; the discs reach from 255 to 281, so
 * the fruit seems to lie inside.
 */
const crate = (x, fruit, leaf) => [
  times(5, (index) => [disc(fruit, x + 14 + index * 21, 268, 13), line(leaf, 4, `M${x + 14 + index * 21} 256l5-5`)]),
  box('wood', x, 272, 114, 40, 3),
  line('bark', 4, `M${x + 4} 292h106`),
];

const shop = [
  ground('cream'),
  box('teal', 70, 60, 500, 260),
  box('navy', 98, 140, 300, 170, 6),
  box('sky', 106, 148, 284, 154, 4),
  portrait('boy-curls', 250, 300, 170),
  line('wood', 8, 'M106 204h74M320 204h70'),
  times(3, (index) => oval('orange', 124 + index * 21, 193, 12, 9)),
  times(3, (index) => box(['pink', 'yellow', 'blue'][index], 328 + index * 20, 176, 15, 24, 3)),
  box('white', 430, 148, 108, 172, 6),
  box('sky', 444, 162, 80, 100, 4),
  disc('yellow', 446, 284, 6),
  ground('sand', 316),
  crate(104, 'coral', 'teal'),
  crate(232, 'yellow', 'teal'),
  plant(400, 318, 1, 'blue'),
  times(10, (index) => {
    const x = 50 + index * 54;
    // The top edge is shifted towards the middle and the slant takes that shift back, so the
    // bottom is 54 wide and meets the next strip. For index 0 the top runs from 60 to 110 and the
    // bottom from 50 to 104, where index 1 begins.
    return shape(
      index % 2 ? 'white' : 'pink',
      `M${x + (5 - index) * 2} 50h50l${(index - 5) * 2 + 4} 62a27 27 0 0 1-54 0z`,
    );
  }),
];

const wheel = (x, y, size = 1) =>
  place(x, y, [disc('plum', 0, 0, 36), disc('lilac', 0, 0, 17), disc('violet', 0, 0, 7)], { size });

const delivery = [
  ground('lilac'),
  cloud(530, 80, 0.8),
  [
    [10, 70, 130],
    [76, 56, 180],
    [130, 60, 100],
    [420, 64, 170],
    [482, 54, 110],
    [540, 70, 150],
    [606, 50, 90],
  ].map(([x, width, height]) => house(x, 286, width, height, 'violet', 'lilac')),
  ground('grape', 282),
  line('lilac', 6, 'M20 336h70M170 336h70M320 336h70M470 336h70'),
  shape('yellow', 'M112 96a12 12 0 0 1 12-12h246v198H112z'),
  shape('yellow', 'M370 128h70q14 0 22 14l34 58 32 12q12 6 12 18v52H370z'),
  shape('ice', 'M392 146h42q8 0 12 8l26 46h-80z'),
  line('orange', 5, 'M370 96v186M392 222h18'),
  box('orange', 112, 246, 428, 16),
  box('white', 522, 222, 18, 16, 4),
  place(240, 168, [
    box('wood', -48, -42, 96, 84, 4),
    box('cream', -12, -42, 24, 84),
    shape('white', 'M14 12h24v18H14z'),
  ]),
  line('white', 8, 'M26 150h60M50 180h40M16 212h66'),
  wheel(192, 288),
  wheel(452, 288),
];

const coin = (x, y, size = 1) =>
  place(x, y, [disc('orange', 0, 0, 24), disc('yellow', 0, 0, 18), line('orange', 5, 'M0-8V8')], { size });

/**
 * Coins in a stack are 18 apart: the second orange edge ends at 270 + 15 = 285, just where the
 * yellow face of the first begins.
 */
const savings = [
  ground('turquoise'),
  disc('mint', 300, 180, 150),
  ground('teal', 288),
  line('rose', 10, 'M152 190q-34-6-30-34 18-10 22 12'),
  shape('pink', 'M210 240h34v62h-34zM346 240h34v62h-34z'),
  oval('rose', 292, 196, 138, 88),
  shape('rose', 'M224 240h36v62h-36zM330 240h36v62h-36z'),
  shape('pink', 'M338 122q14-34 50-36 6 34-16 58z'),
  oval('pink', 424, 204, 20, 30),
  line('plum', 6, 'M422 196v2M422 212v2'),
  disc('plum', 376, 172, 7),
  line('pink', 9, 'M256 118h72'),
  coin(292, 82, 1.1),
  coin(236, 44, 0.8),
  [2, 4, 6].map((height, column) =>
    times(height, (index) => [
      box('orange', 456 + column * 58, 288 - index * 18, 50, 15, 6),
      box('yellow', 456 + column * 58, 285 - index * 18, 50, 11, 5),
    ]),
  ),
  plant(45, 304, 1.3, 'white'),
];

/**
 * Taking each height from 212 stands the bars on one line. The table must follow the portraits,
 * because it covers their lower edges at 310.
 */
const meeting = [
  ground('peach'),
  box('white', 130, 36, 380, 200, 10),
  line('peach', 4, 'M160 90h320M160 140h320M160 190h320'),
  [50, 84, 70, 116, 146].map((height, index) =>
    box(index === 4 ? 'pink' : 'steel', 176 + index * 62, 212 - height, 36, height, 4),
  ),
  line('blue', 7, 'M170 156l64-32 60 18 66-52 96-40M436 50h22v22'),
  portrait('boy-jumper', 130, 310, 200),
  portrait('girl-glasses', 320, 310, 200),
  portrait('girl-plaits', 510, 310, 200),
  ground('brick', 290),
  box('coral', 0, 284, 640, 18),
  box('navy', 72, 248, 92, 56, 5),
  disc('steel', 118, 276, 7),
  place(326, 282, box('white', -40, -9, 80, 18, 2), { turn: -3 }),
  shape('turquoise', 'M420 252h34v44h-34z'),
  line('turquoise', 6, 'M456 262q16 0 14 12-2 10-14 10'),
];

/**
 * The position gives the number in the file name: shop is business-1, so reordering renames
 * pictures.
 */
export default [shop, delivery, savings, meeting];
