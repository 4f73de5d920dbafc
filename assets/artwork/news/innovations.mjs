/*
 * Draws four scenes as nested arrays of SVG strings that are built when the module loads. Repeated
 * things such as smoke and houses come from small tables of positions and sizes, the rest from
 * single shapes. Later entries cover earlier ones, and several joins between objects are hidden
 * that way.
 */
import { box, cloud, disc, ground, house, line, oval, place, plant, shape, times, tree } from './parts.mjs';

/**
 * The flames start at 240, above the rocket's lower end at 254, so the rocket must follow them to
 * hide their tops. The smoke comes last and buries the foot of the tower and the flames; each row
 * is x, y and radius.
 */
const launch = [
  ground('steel'),
  shape('sky', 'M0 0h640v130Q320 60 0 130z'),
  line(
    'navy',
    9,
    'M470 330V70M520 330V70M470 70h50M470 120l50 50M520 120l-50 50M470 200l50 50M520 200l-50 50M470 120H400M470 200H400',
  ),
  shape('yellow', 'M286 240h68l14 110H272z'),
  shape('coral', 'M300 240h40l6 76h-52z'),
  place(320, 146, [
    shape('pink', 'M-40 30l-40 50v32l46-18zM40 30l40 50v32L34 94z'),
    shape('white', 'M0-120q48 50 46 120-2 60-16 94h-60Q-44 60-46 0-48-70 0-120z'),
    shape('pink', 'M0-120q24 26 36 60h-72q12-34 36-60z'),
    disc('navy', 0, -20, 23),
    disc('turquoise', 0, -20, 15),
    box('blue', -42, 38, 84, 13),
    shape('navy', 'M-24 94h48l6 14h-60z'),
  ]),
  [
    [60, 330, 46],
    [130, 316, 52],
    [206, 310, 50],
    [268, 330, 40],
    [374, 330, 42],
    [436, 312, 50],
    [510, 318, 54],
    [590, 330, 50],
    [320, 350, 40],
  ].map(([x, y, radius]) => disc('white', x, y, radius)),
  [
    [90, 350, 36],
    [180, 354, 40],
    [420, 356, 40],
    [550, 354, 36],
  ].map(([x, y, radius]) => disc('ice', x, y, radius)),
];

/**
 * The posts reach up to 120, behind the roof whose lower edge is at 138, so the roof is painted
 * after them. The cable is last because its free end, at 458 232, lies over the car.
 */
const charging = [
  ground('meadow'),
  disc('yellow', 90, 84, 40),
  cloud(560, 80, 0.8),
  [
    [250, 50, 100],
    [306, 60, 140],
    [372, 44, 90],
  ].map(([x, width, height]) => house(x, 250, width, height, 'green', 'meadow')),
  tree(40, 290, 1.2, 'teal'),
  ground('teal', 284),
  line('white', 11, 'M480 290V120M590 290V120'),
  shape('navy', 'M430 138l40-62h170l20 62z'),
  line('steel', 3, 'M520 78l-16 58M580 78l-4 58M448 108h200'),
  place(
    268,
    280,
    [
      shape('coral', 'M-186-20q-4-44 36-54l50-8q44-50 96-50h30q54 4 88 56l50 12q30 8 28 46z'),
      shape('ice', 'M-76-84q34-34 72-34V-80zM14-118h14q34 4 60 38H14z'),
      line('brick', 4, 'M5-76v44M20-62h16'),
      box('cream', 172, -50, 18, 14, 5),
      disc('plum', -102, -12, 34),
      disc('steel', -102, -12, 16),
      disc('plum', 106, -12, 34),
      disc('steel', 106, -12, 16),
      shape('yellow', 'M-32-66l-22 32h16l-6 24 26-34h-16z'),
    ],
    { size: 1.1 },
  ),
  box('white', 506, 178, 58, 116, 8),
  box('blue', 516, 190, 38, 34, 4),
  shape('yellow', 'M538 192l-14 18h10l-4 12 16-18h-10z'),
  line('navy', 7, 'M506 250q-40 40-40-10l-8-8'),
];

/**
 * The nozzle ends at 160 and the coral thread runs on to 174, where its round end meets the middle
 * tower, whose top is 274 - 98 = 176. The spool's centre has the colour of the ground and so looks
 * like a hole.
 */
const printing = [
  ground('lilac'),
  disc('white', 320, 180, 134),
  ground('violet', 300),
  box('navy', 130, 40, 26, 264, 6),
  box('navy', 484, 40, 26, 264, 6),
  box('navy', 130, 36, 380, 28, 8),
  box('steel', 150, 104, 340, 14, 5),
  box('pink', 300, 86, 70, 52, 8),
  shape('navy', 'M318 138h34l-12 22h-10z'),
  line('coral', 6, 'M335 160v14M335 86q0-50-60-50'),
  box('blue', 116, 284, 408, 28, 8),
  box('steel', 170, 274, 300, 12, 3),
  shape('coral', 'M210 274V172h20v16h16v-16h20v16h14v86zM360 274v-70h18v12h14v-12h18v12h12v-12h18v70z'),
  shape('coral', 'M280 274v-98h80v98z'),
  line('brick', 3, 'M210 200h150M210 214h230M210 228h230M210 242h230M210 256h230'),
  shape('cream', 'M302 274v-34a18 18 0 0 1 36 0v34z'),
  box('cream', 236, 204, 14, 24, 7),
  box('cream', 394, 228, 14, 22, 7),
  disc('turquoise', 200, 50, 6),
  disc('yellow', 220, 50, 6),
  disc('coral', 66, 250, 40),
  disc('lilac', 66, 250, 14),
];

/**
 * Paints the glass, then the content, then the white rim, which therefore stays visible over the
 * plants. `content` is given in picture coordinates, not relative to the dome. For radius 120 on y
 * 264, the strut runs from 144 down to 180.
 */
const dome = (x, y, radius, content) => [
  shape('turquoise', `M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${radius * 2} 0z`),
  content,
  line(
    'white',
    6,
    `M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${radius * 2} 0M${x} ${y - radius}V${y - radius * 0.7}`,
  ),
  box('white', x - radius - 8, y - 4, radius * 2 + 16, 18, 6),
];

/**
 * The tunnel reaches from 250 to 450, under both domes, and must precede them: they hide its ends
 * and leave only the stretch between about 320 and 388.
 */
const marsBase = [
  ground('umber'),
  shape('coral', 'M0 0h640v170Q320 110 0 170z'),
  disc('peach', 520, 74, 26),
  disc('cream', 440, 56, 9),
  shape('brick', 'M0 200l90-60 80 50 110-80 90 70 100-50 170 90v140H0z'),
  shape('coral', 'M0 250q160-40 320-10t320-10v130H0z'),
  box('peach', 250, 232, 200, 32, 6),
  dome(200, 264, 120, [tree(150, 260, 0.9), tree(246, 260, 1.05, 'teal'), plant(198, 262, 0.7, 'white')]),
  dome(470, 264, 82, [
    times(3, (index) => [
      line('forest', 6, `M${426 + index * 44} 258v-34`),
      disc('green', 426 + index * 44, 218, 17),
      disc('pink', 430 + index * 44, 216, 5),
    ]),
  ]),
  place(
    350,
    302,
    [
      line('navy', 6, 'M-14-36v-26'),
      shape('white', 'M-28-74h34v14h-34z'),
      box('yellow', -44, -38, 92, 24, 6),
      box('blue', -36, -50, 54, 12, 3),
      disc('plum', -32, -6, 15),
      disc('plum', 4, -6, 15),
      disc('plum', 38, -6, 15),
    ],
    { size: 1.25 },
  ),
  oval('brick', 90, 326, 50, 10),
  oval('brick', 560, 320, 46, 9),
];

/**
 * As elsewhere, the order numbers the pictures, from innovations-1 for launch.
 */
export default [launch, charging, printing, marsBase];
