/*
 * Draws four pictures of people making and looking at art, as nested lists of SVG markup that are
 * built once on import. A list is painted in order, later entries over earlier ones. Coordinates
 * are those of a picture 640 wide and 360 high, even for a drawing that within() cuts to a canvas
 * or frame; inside place() they count from the object's own origin.
 */
import { box, disc, figure, ground, line, onlooker, oval, place, shape, times, within } from './parts.mjs';

/**
 * The clip path starts 10 inside the white box, which leaves a white border. The brush is drawn
 * within the same place() as the painter and moves along; the palette stands on its own at 186,
 * 226, close to the other hand at about 193, 213.
 */
const painting = [
  ground('mint'),
  shape('turquoise', 'M0 296h640v64H0z'),
  line('wood', 13, 'M300 40L230 328M380 40l80 288M340 40v280'),
  box('white', 220, 52, 250, 184, 4),
  within('canvas', 'M230 62h230v164H230z', [
    ground('peach'),
    disc('pink', 400, 118, 30),
    shape('violet', 'M220 180l70-70 60 60 40-30 80 70v40H220z'),
    shape('blue', 'M220 200q60-20 120 0t130-6v40H220z'),
  ]),
  box('wood', 206, 234, 278, 16, 4),
  place(
    120,
    220,
    [
      figure({
        head: [14, -98],
        neck: [0, -54],
        hip: [-4, 6],
        arms: ['34 -36, 66 -6', '46 -60, 92 -78'],
        legs: ['8 46, 12 94', '-14 46, -18 94'],
        top: 'coral',
        trousers: 'navy',
        shoes: 'white',
        skin: 'umber',
      }),
      shape('pink', 'M-14-112q4-24 34-16 20 8 14 16z'),
      line('bark', 6, 'M88-76l34-18'),
      line('pink', 9, 'M124-95l10-5'),
    ],
    { size: 1.1 },
  ),
  place(
    186,
    226,
    [
      shape('sand', 'M-60 0q0-54 62-56 60 4 60 46 0 26-30 22-22-2-18 18 2 22-20 22Q-58 48-60 0z'),
      disc('pink', -30, -14, 11),
      disc('yellow', -4, -34, 11),
      disc('blue', 28, -26, 11),
      disc('green', -30, 18, 11),
    ],
    { size: 0.62 },
  ),
  line('wood', 10, 'M516 304v36M600 304v36'),
  box('wood', 500, 294, 116, 14, 4),
  box('white', 530, 216, 56, 80, 6),
  box('blue', 530, 236, 56, 14),
  line('wood', 7, 'M544 212l-14-56M558 212v-74M572 212l16-50'),
  line('pink', 13, 'M529 152l-3-10'),
  line('yellow', 13, 'M558 134v-12'),
  line('turquoise', 13, 'M589 158l4-12'),
];

/**
 * The yellow box is 9 larger on each side and painted first, so it shows as the frame. The drawing
 * is not moved to x and y: it has to be written where the frame hangs.
 */
const frame = (name, x, y, width, height, drawing) => [
  box('yellow', x - 9, y - 9, width + 18, height + 18, 3),
  within(name, `M${x} ${y}h${width}v${height}h-${width}z`, drawing),
];

/**
 * The three drawings reach past their frames and rely on being cut: the blue box in the last one
 * ends at 600, its frame at 596.
 */
const gallery = [
  ground('grape'),
  ground('plum', 300),
  shape('violet', 'M250 0h140l120 300H130z'),
  frame('waves', 44, 80, 122, 150, [
    ground('cream'),
    disc('coral', 124, 122, 22),
    times(4, (index) =>
      line(index % 2 ? 'turquoise' : 'blue', 15, `M20 ${160 + index * 20}q20-18 40 0t40 0 40 0 40 0`),
    ),
  ]),
  frame('face', 226, 44, 188, 190, [
    ground('turquoise'),
    shape('plum', 'M256 240v-90q0-76 64-76t64 76v90z'),
    shape('coral', 'M232 240q10-48 88-48t88 48z'),
    box('honey', 304, 160, 32, 44, 12),
    oval('honey', 320, 138, 38, 46),
    shape('plum', 'M280 136q0-50 40-50t40 50q-30-6-40-26-10 20-40 26z'),
    line('plum', 4, 'M304 142v2M336 142v2M310 164q10 6 20 0'),
  ]),
  frame('shapes', 474, 80, 122, 150, [
    ground('white'),
    box('pink', 474, 80, 60, 70),
    box('blue', 540, 156, 60, 74),
    disc('yellow', 540, 150, 34),
    line('plum', 7, 'M480 220L590 90'),
  ]),
  onlooker(250, 268, { hair: 'bark', top: 'pink', size: 1.15 }),
  onlooker(380, 282, { hair: 'navy', top: 'turquoise', size: 0.95 }),
];

/**
 * The arms mirror each other about x 320: a point at 110 has its partner at 530, as the two add up
 * to 640. Wheel, pot and hands are painted in that order, so the fingers lie on the clay.
 */
const pottery = [
  ground('sand'),
  box('wood', 0, 96, 640, 14),
  place(70, 96, shape('turquoise', 'M-20 0q-26-30 8-56h24q34 26 8 56z')),
  place(150, 96, shape('blue', 'M-24 0l-8-40h64l-8 40z')),
  place(500, 96, shape('coral', 'M-20 0q-20-24 12-40l-4-16h24l-4 16q32 16 12 40z')),
  place(580, 96, shape('white', 'M-26 0q-10-34 0-44h52q10 10 0 44z')),
  ground('bark', 308),
  shape('navy', 'M214 292h212l-30 68H244z'),
  oval('steel', 320, 288, 150, 20),
  oval('ice', 320, 282, 150, 18),
  shape('brick', 'M270 284q-56-60-18-106 20-22 12-50h112q-8 28 12 50 38 46-18 106z'),
  oval('umber', 320, 128, 56, 12),
  line('coral', 7, 'M246 196q74 18 148 0M240 220q80 18 160 0'),
  line('blue', 62, 'M-20 300L110 250M660 300L530 250'),
  line('amber', 40, 'M130 244L206 220M510 244L434 220'),
  line('amber', 17, 'M206 208l34-24M210 220l30-8M210 232l28 6M434 208l-34-24M430 220l-30-8M430 232l-28 6'),
  line('white', 5, 'M190 300q-14-8-14-16M450 300q14-8 14-16'),
];

/**
 * Odd rows of bricks are shifted by 40, half a brick. The painter is mirrored, so the hand written
 * at 76, -52 ends at 520 - 83.6 and 140 - 57.2, about 436, 83. The brush is drawn outside place()
 * from that point and needs new coordinates if the painter moves.
 */
const mural = [
  ground('peach'),
  line('coral', 3, times(9, (index) => `M0 ${index * 36}h640`).join('')),
  line(
    'coral',
    3,
    times(9, (row) => times(9, (column) => `M${column * 80 + (row % 2) * 40} ${row * 36}v36`).join('')).join(''),
  ),
  shape('blue', 'M180 250q-20-130 90-170 70-24 110 20l60 10-44 24q10 110-90 146-80 20-126-30z'),
  shape('turquoise', 'M210 236q20-100 130-90-4 90-76 114-40 6-54-24z'),
  shape('yellow', 'M232 228q24-66 92-66-10 60-60 76-22 4-32-10z'),
  shape('pink', 'M200 216L70 150l20 50-60-6 40 46-40 14 150 20z'),
  shape('orange', 'M388 96l70 14-58 26z'),
  disc('white', 350, 112, 15),
  disc('plum', 354, 112, 7),
  shape('green', 'M60 70q40-30 70 10-50 20-70-10zM150 50q30-30 60 0-30 24-60 0z'),
  ground('navy', 304),
  line('wood', 10, 'M472 316L500 60M570 316L548 60M480 250h84M486 196h72M492 142h60'),
  place(
    520,
    140,
    figure({
      head: [12, -62],
      neck: [2, -22],
      hip: [0, 30],
      arms: ['20 0, 12 22', '40 -34, 76 -52'],
      legs: ['20 62, 10 98', '6 66, -8 98'],
      top: 'yellow',
      trousers: 'blue',
      shoes: 'white',
      tail: true,
    }),
    { size: 1.1, mirrored: true },
  ),
  line('plum', 5, 'M436 82l-20-2'),
  box('pink', 396, 66, 20, 30, 5),
  [
    ['pink', 80],
    ['yellow', 132],
    ['turquoise', 184],
  ].map(([colour, x]) => [box('white', x, 288, 40, 38, 4), box(colour, x, 284, 40, 14, 4)]),
];

/**
 * The drawings carry no names, so an importer can tell them apart only by their position.
 */
export default [painting, gallery, pottery, mural];
