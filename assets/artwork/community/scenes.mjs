/*
 * Draws the scenes as nested lists of SVG markup, built once when the module loads. A list is
 * painted in order, so later entries cover earlier ones, and moving an entry changes what hides
 * what. Figures and loose objects are drawn around an origin of their own, with upward y negative,
 * and place() sets them into the scene. The table at the end pairs each drawing with the size its
 * coordinates are written for; the two must change together.
 */
import {
  box,
  cloud,
  disc,
  figure,
  line,
  onlooker,
  oval,
  place,
  plant,
  portrait,
  shape,
  stars,
  times,
  tree,
} from '../news/parts.mjs';

/**
 * The remainders taken below are of 6, the length of this list. With fewer colours some indexes
 * would give undefined; added ones would never be picked.
 */
const CONFETTI = ['pink', 'yellow', 'turquoise', 'coral', 'violet', 'green'];

/**
 * The cord's control point hangs 40 below its ends, which puts its lowest point 20 below them.
 */
const bunting = (width, y) => [
  line('navy', 3, `M0 ${y}Q${width / 2} ${y + 40} ${width} ${y}`),
  times(Math.floor(width / 50), (index) => {
    const x = 25 + index * 50;
    // Drop of the cord at x, a parabola equal to the curve above, so the flags hang exactly from
    // it. With a width of 640, the first flag at 25 drops 3 and the one at 325 nearly the full 20.
    const sag = 20 * (1 - ((x - width / 2) / (width / 2)) ** 2);
    return shape(CONFETTI[index % 6], `M${x - 16} ${y + sag}h32l-16 34z`);
  }),
];

/**
 * A pose on one leg: that foot ends at y 0 and the other is in the air, so the y given to place()
 * is the ground the runner stands on. Options come last and could replace the pose as well.
 */
const runner = (options) =>
  figure({
    head: [24, -150],
    neck: [12, -110],
    hip: [-6, -58],
    arms: ['-20 -92, -40 -66', '40 -86, 62 -112'],
    legs: ['-34 -40, -66 -52', '34 -40, 30 0'],
    ...options,
  });

/**
 * The lines at 346 and 414 split the track into three lanes. The runners' feet are at 334, 402 and
 * 466, 12 to 14 above each lane's lower edge, and their size grows from 0.95 to 1.15 towards the
 * viewer.
 */
const sportsDay = [
  box('sky', 0, 0, 640, 480),
  cloud(110, 130, 0.9),
  cloud(520, 100, 0.8),
  bunting(640, 20),
  box('green', 0, 210, 640, 90),
  times(11, (index) =>
    onlooker(20 + index * 60, 226, { hair: index % 3 ? 'plum' : 'bark', top: CONFETTI[index % 6], size: 0.62 }),
  ),
  box('white', 0, 268, 640, 12),
  box('brick', 0, 280, 640, 200),
  line('white', 5, 'M0 346h640M0 414h640'),
  place(150, 334, runner({ top: 'turquoise', trousers: 'navy', skin: 'umber' }), { size: 0.95 }),
  place(300, 402, runner({ top: 'yellow', trousers: 'blue', tail: true }), { size: 1.05 }),
  place(450, 466, runner({ top: 'pink', trousers: 'navy', skin: 'honey', hair: 'bark' }), { size: 1.15 }),
  line('white', 9, 'M560 240L600 480'),
  line('yellow', 6, 'M516 350Q560 330 606 356'),
];

const notes = (colour, x, y, size = 1) =>
  place(x, y, [line(colour, 6, 'M0 0v-44l30-8v44'), oval(colour, -8, 0, 10, 8), oval(colour, 22, -8, 10, 8)], { size });

/**
 * The back row is painted first, then the board at 322, then the front row. The umber floor comes
 * after the singers and starts at 404, just above the front row's 410, so it overlaps them.
 */
const choir = [
  box('grape', 0, 0, 640, 480),
  shape('violet', 'M220 0h200l140 400H80z'),
  shape('pink', 'M0 0h110q-10 200-60 400H0zM640 0H530q10 200 60 400h50z'),
  line('brick', 6, 'M36 0q0 200-14 396M76 0q-4 200-36 396M604 0q0 200 14 396M564 0q4 200 36 396'),
  box('wood', 0, 396, 640, 84),
  portrait('boy-jumper', 200, 330, 170),
  portrait('girl-plaits', 320, 320, 170),
  portrait('boy-curls', 440, 330, 170),
  box('bark', 60, 322, 520, 26),
  portrait('girl-glasses', 140, 410, 180),
  portrait('boy-curls', 262, 410, 180),
  portrait('girl-plaits', 384, 410, 180),
  portrait('boy-jumper', 506, 410, 180),
  box('umber', 0, 404, 640, 76),
  notes('yellow', 150, 110),
  notes('turquoise', 470, 90, 1.1),
  notes('white', 330, 90, 0.8),
];

/**
 * Children, then table, then volcano, from back to front. The bubbles are scattered by remainders,
 * not by chance, so each run draws the same picture: the one with index 1 lies at 178 + 53 and 318
 * - 37, that is 231 and 281.
 */
const volcano = [
  box('mint', 0, 0, 480, 600),
  box('white', 40, 40, 400, 150, 10),
  line('steel', 6, 'M80 84h150M80 116h210M80 148h120'),
  disc('coral', 366, 112, 34),
  portrait('girl-glasses', 126, 452, 260),
  portrait('boy-curls', 366, 452, 260),
  box('wood', 0, 430, 480, 170),
  box('umber', 0, 430, 480, 12),
  shape('bark', 'M110 540Q190 480 214 340h62q24 140 104 200z'),
  shape('green', 'M110 540q30-22 52-52 20 30 46 8 30 40 60 6 26 26 52-10 24 32 60 48z'),
  shape('brick', 'M214 340q30 16 62 0l10 54q-14 40-24 0-8 70-22 6-14 30-32-14z'),
  times(9, (index) =>
    disc(CONFETTI[index % 2 ? 0 : 3], 178 + ((index * 53) % 140), 318 - ((index * 37) % 120), 9 + (index % 3) * 5),
  ),
  disc('coral', 244, 318, 30),
  disc('pink', 214, 330, 20),
  disc('pink', 276, 328, 22),
  box('turquoise', 402, 500, 44, 64, 6),
  box('white', 408, 518, 32, 22),
];

/**
 * The second bed stands 86 lower and 40 further right; row also decides between coral fruit near
 * the soil and yellow flowers at the top. The watering can is not part of the figure, whose hands
 * end near 441, 330; if one moves, the other must follow.
 */
const garden = [
  box('sky', 0, 0, 640, 480),
  disc('yellow', 540, 90, 46),
  cloud(180, 96),
  tree(70, 250, 1.7, 'teal'),
  tree(590, 250, 1.4, 'green'),
  box('meadow', 0, 236, 640, 244),
  times(14, (index) => box('white', index * 48 + 4, 190, 22, 64, 4)),
  box('white', 0, 206, 640, 9),
  [300, 386].map((y, row) => [
    box('wood', 40 + row * 40, y, 400, 56, 6),
    box('bark', 52 + row * 40, y - 10, 376, 22, 8),
    times(6, (index) =>
      place(84 + row * 40 + index * 62, y + 2, [
        shape('green', 'M0 0q-24-8-24-34 22 4 24 34zM0 0q24-8 24-34-22 4-24 34z'),
        row ? disc('coral', 0, -6, 11) : disc('yellow', 0, -38, 9),
      ]),
    ),
  ]),
  place(
    520,
    440,
    figure({
      head: [-20, -168],
      neck: [-12, -126],
      hip: [0, -68],
      arms: ['-34 -100, -66 -92', '-30 -92, -62 -82'],
      legs: ['6 -34, 12 0', '-12 -34, -16 0'],
      top: 'coral',
      trousers: 'blue',
      skin: 'umber',
    }),
    { size: 1.2 },
  ),
  place(428, 348, [
    shape('turquoise', 'M0 0h44v40H0zM0 12L-34-8l-4 8L0 28z'),
    line('turquoise', 6, 'M40 6q26 6 4 28'),
    line('steel', 3, 'M-40 4l-12 26M-34 4l-8 30M-46 0l-16 24'),
  ]),
];

/**
 * The origin is the middle of the diamond, so turn swings the string and the bows with it. The
 * bows sit 36 apart and alternate between x 8 and -2.
 */
const kite = (x, y, colour, other, turn, size = 1) =>
  place(
    x,
    y,
    [
      line('white', 3, 'M0 70q20 60-10 110t10 100'),
      shape(colour, 'M0-80L54 0 0 80-54 0z'),
      shape(other, 'M0-80L54 0H0zM0 80L-54 0H0z'),
      times(3, (index) =>
        shape(
          other,
          `M${index % 2 ? -2 : 8} ${106 + index * 36}l-14-8v16zM${index % 2 ? -2 : 8} ${106 + index * 36}l14-8v16z`,
        ),
      ),
    ],
    { turn, size },
  );

const kites = [
  box('steel', 0, 0, 480, 600),
  disc('sky', 240, 640, 420),
  cloud(90, 250, 0.9),
  cloud(400, 330, 0.8),
  kite(130, 120, 'pink', 'yellow', 18),
  kite(350, 110, 'turquoise', 'blue', -16, 0.9),
  kite(250, 260, 'coral', 'cream', 8, 0.7),
  shape('green', 'M0 470q120-60 240-20t240-20v170H0z'),
  shape('teal', 'M0 540q160-40 480 0v60H0z'),
  place(160, 520, runner({ top: 'yellow', trousers: 'navy', tail: true }), { size: 0.9 }),
  place(330, 540, runner({ top: 'white', trousers: 'blue', skin: 'umber' }), { size: 0.85 }),
];

const palm = (colour, x, y, turn, size) =>
  place(
    x,
    y,
    [oval(colour, 0, 16, 30, 32), line(colour, 15, 'M-22 0l-8-44M-8-8l-2-54M8-8l6-52M22 2l18-38M-26 24l-30-16')],
    { turn, size },
  );

/**
 * Odd rows of tiles are shifted by 70, half a tile, so the upright joints do not line up. Seven
 * rows of 84 make 588, enough for the height of 560.
 */
const hands = [
  box('cream', 0, 0, 560, 560),
  times(7, (row) =>
    line(
      'peach',
      4,
      `M0 ${row * 84}h560M${row % 2 ? 70 : 0} ${row * 84}v84M${row % 2 ? 210 : 140} ${row * 84}v84M${row % 2 ? 350 : 280} ${row * 84}v84M${row % 2 ? 490 : 420} ${row * 84}v84`,
    ),
  ),
  line('bark', 26, 'M280 560q-10-120 0-240M280 400l-90-80M282 360l86-70'),
  times(17, (index) => {
    // A spiral from the middle outwards. Each hand turns 2.4 radians further, about 137.5 degrees,
    // so neighbours in the list land far apart, and the square root keeps the spread even instead
    // of thinning it towards the edge. The last hand, index 16, is 184 from the middle.
    const [angle, distance] = [index * 2.4, 46 * Math.sqrt(index)];
    const [x, y] = [280 + Math.cos(angle) * distance * 1.15, 200 + Math.sin(angle) * distance * 0.85];
    // Five steps on among six colours is one step back: 0, 5, 4, 3, 2, 1. The added term makes the
    // next six begin at 1 instead of 0.
    return palm(CONFETTI[(index * 5 + Math.floor(index / 6)) % 6], x, y, index * 47, 0.72);
  }),
];

/**
 * The nine squares run from -126 to 124 in steps of 86, so the origin is nearly their middle and
 * the block turns about it. Index 5 is column 2, row 1, at 46 and -40.
 */
const puzzle = [
  box('grape', 0, 0, 560, 560),
  shape('violet', 'M0 380L560 260v300H0z'),
  place(
    280,
    250,
    [
      times(9, (index) =>
        box(
          ['pink', 'yellow', 'white', 'turquoise', 'coral', 'yellow', 'green', 'white', 'pink'][index],
          -126 + (index % 3) * 86,
          -126 + Math.floor(index / 3) * 86,
          78,
          78,
          10,
        ),
      ),
    ],
    { turn: -9, size: 1.15 },
  ),
  [
    [90, 470, 'turquoise', 12],
    [470, 470, 'coral', -20],
    [470, 80, 'yellow', 30],
    [80, 90, 'green', -14],
  ].map(([x, y, colour, turn]) =>
    place(x, y, [box(colour, -36, -36, 72, 72, 6), disc(colour, 0, -44, 15), disc(colour, 44, 0, 15)], { turn }),
  ),
  line('white', 8, 'M256 488h48M280 464v48M350 488h40'),
];

/**
 * The use elements draw symbols by id, which the surrounding svg must define. The desks are 120
 * wide, so those at 140 and 380 have their middles at 200 and 440, the x of the two speakers.
 */
const debate = [
  box('peach', 0, 0, 640, 480),
  box('coral', 60, 40, 520, 210, 12),
  disc('yellow', 320, 330, 190),
  '<use href="#speech" x="72" y="60" width="120" height="120"/><use href="#question" x="448" y="60" width="120" height="120"/>',
  portrait('girl-plaits', 200, 330, 220),
  portrait('boy-jumper', 440, 330, 220),
  [140, 380].map((x) => [
    shape('wood', `M${x} 290h120l-14 130h-92z`),
    box('umber', x - 8, 280, 136, 18, 4),
    line('navy', 5, `M${x + 60} 280v-34`),
    disc('navy', x + 60, 240, 9),
  ]),
  box('bark', 0, 410, 640, 70),
  times(5, (index) => onlooker(60 + index * 130, 420, { hair: index % 2 ? 'bark' : 'plum', top: CONFETTI[index] })),
];

const bag = (x, y, colour, size = 1) =>
  place(
    x,
    y,
    [
      shape(colour, 'M-30 0q-16-44 18-66h24q34 22 18 66z'),
      shape(colour, 'M-10-66l-8-16h36l-8 16z'),
      line('white', 4, 'M-12-66h24'),
    ],
    { size },
  );

/**
 * The left figure's hands end at about 290, 378 and 306, 391, next to the bottle at the end of the
 * list. The right figure is mirrored, so the arm written towards positive x reaches left to the
 * green bag. Bottle and bags do not move with the figures.
 */
const cleanUp = [
  box('mint', 0, 0, 640, 480),
  shape('steel', 'M0 200q160-60 330-20t310-30v130H0z'),
  shape('turquoise', 'M0 226q180-34 340-6t300-20v130H0z'),
  tree(90, 220, 1.5),
  tree(560, 200, 1.3, 'teal'),
  shape('meadow', 'M0 290q200-50 640-10v200H0z'),
  place(
    220,
    430,
    figure({
      head: [36, -140],
      neck: [16, -108],
      hip: [-14, -70],
      arms: ['40 -80, 54 -40', '34 -74, 66 -30'],
      legs: ['-22 -36, -34 0', '8 -38, 0 0'],
      top: 'blue',
      trousers: 'navy',
    }),
    { size: 1.3 },
  ),
  place(
    470,
    440,
    figure({
      head: [-6, -170],
      neck: [-4, -126],
      hip: [0, -70],
      arms: ['20 -96, 40 -64', '-30 -98, -54 -70'],
      legs: ['10 -34, 12 0', '-10 -34, -14 0'],
      top: 'yellow',
      trousers: 'teal',
      skin: 'honey',
      tail: true,
    }),
    { size: 1.25, mirrored: true },
  ),
  bag(380, 450, 'green', 1.1),
  bag(80, 440, 'violet', 1.2),
  bag(570, 452, 'coral'),
  place(316, 398, [box('white', -8, -30, 16, 34, 4), box('blue', -4, -38, 8, 10)], { turn: 70 }),
];

const lunch = [
  box('turquoise', 0, 0, 560, 560),
  times(8, (index) => line('mint', 10, `M${index * 80} 0v560M0 ${index * 80}h560`)),
  box('white', 70, 90, 420, 380, 46),
  box('steel', 90, 110, 230, 340, 30),
  box('cream', 340, 110, 130, 160, 26),
  box('peach', 340, 290, 130, 160, 26),
  disc('sand', 205, 230, 92),
  disc('wood', 180, 214, 9),
  disc('wood', 230, 250, 8),
  disc('wood', 206, 180, 7),
  shape('orange', 'M110 360q96-40 190 0v50q0 20-20 20H130q-20 0-20-20z'),
  times(6, (index) => disc('green', 136 + index * 28, 382 + (index % 2) * 20, 8)),
  times(7, (index) =>
    disc(index % 2 ? 'violet' : 'grape', 376 + (index % 3) * 30, 150 + Math.floor(index / 3) * 34, 15),
  ),
  shape('pink', 'M405 330q-50 4-40 54 10 44 40 40 30 4 40-40 10-50-40-54z'),
  line('bark', 6, 'M405 334q0-20 12-28'),
  line('white', 14, 'M524 120v300'),
  oval('white', 524, 130, 17, 34),
];

/**
 * The page is drawn around 0, 0, so it tilts about its own middle and everything on it tilts
 * along. The pencil has a place() of its own and a different angle.
 */
const notebook = [
  box('wood', 0, 0, 480, 600),
  line('umber', 5, 'M0 110h480M0 300h480M0 480h480'),
  place(
    240,
    300,
    [
      box('white', -180, -240, 360, 480, 12),
      times(9, (index) => line('sky', 4, `M-140 ${-170 + index * 46}h290`)),
      line('rose', 4, 'M-146-240v480'),
      times(8, (index) => disc('navy', -168, -200 + index * 58, 7)),
      line('blue', 6, 'M-110-176q20-22 34 0t34 0 34 0 30 0M-110-130q14-18 26 0t26 0 26 0 30 0 26 0 20 0'),
      disc('yellow', 60, 30, 44),
      times(8, (index) => place(60, 30, line('orange', 8, 'M0-58v-22'), { turn: index * 45 })),
      line('green', 7, 'M-90 170q40-120 60-60t60 20 90 40'),
      shape('pink', 'M-70 60c-30-30-60 10 0 46 60-36 30-76 0-46z'),
    ],
    { turn: -6 },
  ),
  place(
    390,
    470,
    [
      box('yellow', -14, -110, 28, 150),
      shape('sand', 'M-14 40h28L0 76z'),
      shape('plum', 'M-5 64H5L0 76z'),
      box('pink', -14, -132, 28, 24, 6),
    ],
    { turn: 28 },
  ),
];

/**
 * The bat's origin is the top of its handle, set at 366, 322 where the hands end: 300 + 54 * 1.25
 * is 367.5, and 424 - 82 * 1.25 is 321.5. A change to the figure's arms, position or size means
 * moving the bat too.
 */
const cricket = [
  box('sky', 0, 0, 640, 480),
  disc('cream', 110, 100, 48),
  cloud(430, 90, 1.1),
  shape('teal', 'M0 250q100-60 200-20t200-20 240 20v60H0z'),
  box('green', 0, 266, 640, 214),
  times(4, (index) => shape('meadow', `M${index * 180 - 40} 480l70-214h80l-60 214z`)),
  shape('sand', 'M120 400h420l30 50H90z'),
  times(3, (index) => box('wood', 170 + index * 20, 312, 9, 108, 3)),
  line('wood', 6, 'M168 312h56'),
  place(
    300,
    424,
    figure({
      head: [14, -176],
      neck: [4, -134],
      hip: [-6, -74],
      arms: ['30 -110, 52 -88', '26 -104, 54 -82'],
      legs: ['-20 -36, -30 0', '20 -40, 30 0'],
      top: 'white',
      trousers: 'white',
      shoes: 'navy',
    }),
    { size: 1.25 },
  ),
  place(366, 322, [line('wood', 9, 'M0 0v26'), box('sand', -11, 20, 22, 92, 8)], { turn: -52 }),
  disc('brick', 540, 250, 14),
  line('white', 5, 'M566 232l32-22M572 252l38-6'),
];

/**
 * The confetti is spread by remainders and keeps to the top 260 units: the piece with index 5 lies
 * at 485 % 480 = 5 and 305 % 260 = 45.
 */
const dancers = [
  box('plum', 0, 0, 480, 600),
  shape('grape', 'M160 0h40l120 600H-40z'),
  shape('violet', 'M280 0h40l200 600H140z'),
  oval('lilac', 240, 520, 220, 46),
  place(
    150,
    520,
    figure({
      head: [6, -184],
      neck: [2, -142],
      hip: [0, -80],
      arms: ['-36 -158, -50 -206', '38 -158, 48 -210'],
      legs: ['-26 -46, -8 0', '34 -50, 20 -6'],
      top: 'pink',
      trousers: 'yellow',
      shoes: 'amber',
      tail: true,
    }),
    { size: 1.3 },
  ),
  place(
    330,
    530,
    figure({
      head: [6, -184],
      neck: [2, -142],
      hip: [0, -80],
      arms: ['-40 -130, -70 -160', '40 -140, 66 -186'],
      legs: ['-30 -46, -44 -4', '20 -44, 34 0'],
      top: 'turquoise',
      trousers: 'coral',
      shoes: 'umber',
      skin: 'umber',
    }),
    { size: 1.3, mirrored: true },
  ),
  times(22, (index) =>
    place((index * 97) % 480, (index * 61) % 260, box(CONFETTI[index % 6], -5, -8, 10, 16, 2), { turn: index * 40 }),
  ),
];

/**
 * The inner svg cuts the stars off at 480 by 600; its opening and closing strings must stay on
 * either side of them. The tube sits in a second, nested place(), which tilts it while the tripod
 * stays upright.
 */
const telescope = [
  box('navy', 0, 0, 480, 600),
  '<svg width="480" height="600">',
  stars(40, 400),
  '</svg>',
  disc('cream', 370, 120, 54),
  disc('sand', 352, 106, 10),
  disc('sand', 390, 140, 14),
  oval('coral', 110, 110, 30, 30),
  '<ellipse cx="110" cy="110" rx="56" ry="14" fill="none" stroke="#FFC247" stroke-width="7" transform="rotate(-18 110 110)"/>',
  shape('grape', 'M0 470q140-70 260-20t220-10v160H0z'),
  place(300, 420, [
    line('wood', 10, 'M0 0l-50 130M0 0l50 130M0 0v130'),
    place(
      0,
      -10,
      [box('white', -110, -24, 190, 48, 8), box('turquoise', 60, -32, 60, 64, 8), box('blue', -134, -14, 30, 28, 4)],
      { turn: -32 },
    ),
  ]),
  place(
    130,
    560,
    figure({
      head: [16, -176],
      neck: [2, -134],
      hip: [-8, -74],
      arms: ['40 -118, 66 -104', '36 -112, 62 -94'],
      legs: ['-16 -36, -20 0', '8 -36, 8 0'],
      top: 'yellow',
      trousers: 'teal',
      tail: true,
    }),
    { size: 1.15 },
  ),
  plant(430, 580, 1.1),
];

/** What schools photograph: name, size and drawing. */
export const scenes = [
  ['sports-day', 640, 480, sportsDay],
  ['choir', 640, 480, choir],
  ['volcano', 480, 600, volcano],
  ['garden', 640, 480, garden],
  ['kites', 480, 600, kites],
  ['hands', 560, 560, hands],
  ['puzzle', 560, 560, puzzle],
  ['debate', 640, 480, debate],
  ['clean-up', 640, 480, cleanUp],
  ['lunch', 560, 560, lunch],
  ['notebook', 480, 600, notebook],
  ['cricket', 640, 480, cricket],
  ['dancers', 480, 600, dancers],
  ['telescope', 480, 600, telescope],
];
