/*
 * Draws four scenes as nested arrays of SVG strings, where each entry is painted over those before
 * it. Figures and machines are drawn around a local origin and then moved, scaled or mirrored by
 * place, while backgrounds use picture coordinates. The order of the export numbers the pictures.
 */
import { box, disc, figure, ground, line, onlooker, place, shape, times, within } from './parts.mjs';

/**
 * The film is drawn larger than the screen and cut to an outline 10 inside the white frame. The
 * seats come last to cover the audience from 316 down.
 */
const cinema = [
  ground('plum'),
  shape('grape', 'M70 30h500l70 200v130H0V230z'),
  box('white', 100, 32, 440, 214, 6),
  within('film', 'M110 42h420v194H110z', [
    ground('coral'),
    disc('yellow', 390, 150, 62),
    shape('brick', 'M100 240l90-110 70 80 60-60 110 90z'),
    shape('teal', 'M100 220q200-40 440 10v20H100z'),
    shape('white', 'M200 100q30-30 60-4 30-26 60 4-34-10-60 12-26-22-60-12z'),
  ]),
  onlooker(140, 268, { hair: 'navy', top: 'turquoise', size: 1.1 }),
  onlooker(320, 268, { hair: 'bark', top: 'pink', size: 1.1 }),
  onlooker(500, 268, { hair: 'navy', top: 'yellow', size: 1.1 }),
  times(5, (index) => box('brick', -34 + index * 150, 316, 134, 60, 18)),
];

/**
 * The guitar hides the near arm that figure has drawn, so the arm is painted again on top, its
 * sleeve ending at -17 -21, halfway from the neck to the elbow at -34 -4.
 */
const concert = [
  ground('violet'),
  shape('lilac', 'M90 0h40l130 300H40zM510 0h40l50 300H380z'),
  shape('rose', 'M300 0h40l110 300H190z'),
  box('grape', 44, 130, 90, 156, 8),
  disc('plum', 89, 172, 26),
  disc('violet', 89, 172, 10),
  disc('plum', 89, 238, 34),
  disc('violet', 89, 238, 13),
  box('grape', 506, 130, 90, 156, 8),
  disc('plum', 551, 172, 26),
  disc('violet', 551, 172, 10),
  disc('plum', 551, 238, 34),
  disc('violet', 551, 238, 13),
  ground('grape', 282),
  line('plum', 6, 'M420 282V132l-36-12'),
  line('steel', 14, 'M384 121l-8-3'),
  place(
    310,
    190,
    [
      figure({
        head: [8, -80],
        neck: [0, -38],
        hip: [0, 20],
        arms: ['36 -16, 76 -26', '-30 -2, -2 12'],
        legs: ['20 50, 26 84', '-16 50, -26 84'],
        top: 'yellow',
        trousers: 'blue',
        shoes: 'white',
        skin: 'umber',
        tail: true,
      }),
      line('bark', 10, 'M10 6L92-32'),
      shape('pink', 'M24-14q14 20-4 34-22 18-44 6-16-16 0-32 10-8 18-4 14-14 30-4z'),
      disc('plum', 2, 8, 8),
      line('umber', 12, 'M0-38L-34-4-2 6'),
      line('yellow', 16, 'M0-38L-17-21'),
    ],
    { size: 1.15 },
  ),
  times(7, (index) => {
    const x = 20 + index * 100;
    // Arms start at 372, below the picture, so their lower ends stay out of sight. The remainders
    // vary the reach: index 0 raises them by 70 and 84, index 1 by 78 and 72.
    return [
      disc('plum', x, 330, 25),
      line('plum', 13, `M${x - 34} 372l-2-${70 + (index % 3) * 8}M${x + 34} 372l4-${84 - (index % 2) * 12}`),
      box('plum', x - 36, 350, 72, 20, 10),
    ];
  }),
];

/**
 * `crown` is a drawing in the puppet's own coordinates, where the head is centred on 0 -44; it is
 * painted after the head and before the face.
 */
const puppet = (x, y, colour, crown, mirrored) =>
  place(
    x,
    y,
    [
      line('cream', 2.5, 'M-34-130L-34 0M34-130V0M0-130v60'),
      line('bark', 8, 'M-44-130h88'),
      line(colour, 17, 'M0-4L-34 8M0-4L34 0'),
      shape(colour, 'M-20-22h40l20 80h-80z'),
      line('plum', 12, 'M-14 62v20M16 62v20'),
      disc('honey', 0, -44, 30),
      crown,
      line('plum', 5, 'M-9-44v2M11-44v2'),
      line('plum', 3, 'M-8-30q9 8 18 0'),
      disc('coral', -17, -34, 5),
      disc('coral', 19, -34, 5),
    ],
    { mirrored },
  );

/**
 * The right curtain is the left one flipped about its origin, so that origin must lie on the right
 * edge: local 210 then lands on 640 - 210 = 430.
 */
const curtain = (mirrored) =>
  place(
    mirrored ? 640 : 0,
    0,
    [
      shape('pink', 'M0 0h210q-10 130-130 190-30 20-20 170H0z'),
      line('brick', 9, 'M50 0q6 110-24 180M104 0q0 100-60 180M156 0q-20 100-90 170'),
      line('yellow', 12, 'M0 194q44 14 80-6'),
    ],
    { mirrored },
  );

const puppets = [
  ground('mint'),
  disc('yellow', 320, 130, 76),
  shape('turquoise', 'M0 250q160-100 320-40t320-20v120H0z'),
  ground('wood', 286),
  line('bark', 4, 'M0 312h640M0 336h640'),
  puppet(242, 208, 'blue', shape('yellow', 'M-26-62l-2-30 16 14 12-20 12 20 16-14-2 30z')),
  puppet(
    396,
    208,
    'violet',
    [
      shape('bark', 'M-30-40a31 31 0 0 1 60 0q-28-6-36-18-6 14-24 18z'),
      disc('bark', -28, -34, 11),
      disc('bark', 29, -34, 11),
    ],
    true,
  ),
  curtain(false),
  curtain(true),
  times(8, (index) => shape(index % 2 ? 'brick' : 'pink', `M${index * 80} 0h80v30a40 34 0 0 1-80 0z`)),
];

/**
 * Spokes and cabins share this count, so every spoke ends at a cabin. Five cabin colours go round
 * twice, which gives opposite cabins the same colour.
 */
const SPOKES = 10;
const onWheel = (index, radius) => {
  // The added 0.3 radians turn the whole wheel a little, so no spoke lies level. Index 0 at radius
  // 122 gives 117 and 36.
  const angle = (index / SPOKES) * 2 * Math.PI + 0.3;
  return [Math.round(Math.cos(angle) * radius), Math.round(Math.sin(angle) * radius)];
};

const fair = [
  ground('orange'),
  shape('coral', 'M0 200q160-60 320-30t320-20v210H0z'),
  ground('grape', 296),
  line('plum', 15, 'M330 170L260 316M330 170l70 146'),
  place(330, 166, [
    times(SPOKES, (index) => line('white', 4, `M0 0L${onWheel(index, 122).join(' ')}`)),
    '<circle r="122" fill="none" stroke="#022E55" stroke-width="11"/><circle r="74" fill="none" stroke="#022E55" stroke-width="5"/>',
    disc('pink', 0, 0, 18),
    disc('yellow', 0, 0, 8),
    times(SPOKES, (index) => {
      const [x, y] = onWheel(index, 122);
      // Cabins are only moved to the rim, not turned, and so hang upright all the way round.
      return place(x, y, [
        shape(['pink', 'turquoise', 'white', 'blue', 'yellow'][index % 5], 'M-17 6h34l-5 20h-24z'),
        shape('navy', 'M-19-4a19 14 0 0 1 38 0z'),
        line('navy', 3, 'M-14-4V8M14-4V8'),
      ]);
    }),
  ]),
  place(110, 310, [
    shape('white', 'M-70-70h140v70h-140z'),
    shape('pink', 'M-70-70h28v70h-28zM-14-70h28v70h-28zM42-70h28v70h-28z'),
    shape('pink', 'M0-140L84-66H-84z'),
    shape('white', 'M0-140l30 74h-60z'),
    shape('pink', 'M0-140l10 74h-20z'),
    line('navy', 4, 'M0-140v-28'),
    shape('turquoise', 'M2-168l28 9-28 9z'),
  ]),
  place(548, 312, [
    line('bark', 6, 'M0 0V-90'),
    disc('pink', -26, -120, 24),
    disc('turquoise', 24, -116, 24),
    disc('yellow', 0, -144, 24),
    line('white', 3, 'M-26-96L0-60 24-92M0-120v60'),
  ]),
];

/**
 * Appending keeps the existing numbers; inserting a scene shifts those after it.
 */
export default [cinema, concert, puppets, fair];
