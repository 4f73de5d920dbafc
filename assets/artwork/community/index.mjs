/*
 * Builds the community's pictures and icons as SVG text and writes no files itself.
 * communityPictures wraps the scenes, the portraits and the school emblems in an svg element each
 * and lists them as path, markup and width; communityIcons lists name and markup, and awaits the
 * reader that its caller passes in. The caller also supplies the markup in people, which goes
 * ahead of a drawing so that the drawing can refer to ids in it.
 */
import { box, disc, ink, join, line, place, portrait, shape, times } from '../news/parts.mjs';
import { scenes } from './scenes.mjs';

const draw = (width, height, people, drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${people}${join(drawing)}</svg>`;

const faces = ['girl-plaits', 'boy-jumper', 'girl-glasses', 'boy-curls'];
const backgrounds = ['cream', 'sky', 'rose', 'meadow', 'lilac', 'peach'];

/**
 * Layers on a field of 200 by 200: white ground, a shield from x 30 to 170 and y 24 to 184, then
 * the drawing, which has to keep within the shield itself because nothing clips it.
 */
const emblem = (colour, drawing) => [
  shape('white', 'M0 0h200v200H0z'),
  shape(colour, 'M30 24h140v84q0 54-70 76-70-22-70-76z'),
  drawing,
];

const emblems = {
  lakeside: emblem('blue', [
    shape('white', 'M70 96l30-50 30 50z'),
    line('turquoise', 8, 'M52 118q12-10 24 0t24 0 24 0 24 0M62 138q12-10 24 0t24 0 24 0'),
  ]),
  banyan: emblem('forest', [
    times(5, (index) => disc('green', 64 + index * 18, 76 - (index % 2) * 14, 20)),
    line('sand', 8, 'M100 84v60M78 88v46M122 88v46'),
  ]),
  hilltop: emblem('brick', [
    shape('cream', 'M46 126l34-56 20 28 16-20 38 48z'),
    line('white', 5, 'M80 70V44'),
    shape('yellow', 'M80 42h26l-8 9 8 9H80z'),
  ]),
  harbour: emblem('navy', [
    line('white', 10, 'M100 62v80M76 84h48M62 112q6 34 38 34t38-34'),
    disc('white', 100, 54, 12),
    disc('navy', 100, 54, 5),
  ]),
  sunrise: emblem('coral', [
    disc('yellow', 100, 112, 30),
    times(7, (index) => place(100, 112, line('yellow', 8, 'M0-42v-16'), { turn: -90 + index * 30 })),
    box('white', 50, 114, 100, 8, 4),
  ]),
};

/** The community's pictures by their path, each with the width it is served in. */
export const communityPictures = (people) => [
  ...scenes.map(([name, width, height, scene]) => [`${name}.webp`, draw(width, height, people, scene), width]),
  ...faces.flatMap((face, row) =>
    times(3, (column) => {
      // Each face starts two colours further on: girl-plaits gets cream, sky and rose, boy-jumper
      // rose, meadow and lilac. The fourth face is back at cream, as 6 % 6 is 0.
      const background = box(backgrounds[(row * 2 + column) % 6], 0, 0, 200, 200);
      return [
        `people/${face}-${column + 1}.webp`,
        draw(200, 200, people, [background, portrait(face, 100, 204, 190)]),
        160,
      ];
    }),
  ),
  ...Object.entries(emblems).map(([name, drawing]) => [`schools/${name}.webp`, draw(200, 200, '', drawing), 160]),
];

/**
 * Community name to the icon name that readIcon is given. The replace below swaps just the first
 * currentColor in an icon; a second one would stay.
 */
const fromIconFont = {
  'science-and-technology': 'atom',
  'art-and-craft': 'palette',
  'sports-and-fitness': 'soccer-ball',
  'music-and-dance': 'microphone-stage',
  'books-and-writing': 'books',
  'nature-and-climate': 'leaf',
  'debate-and-speaking': 'chats',
  'health-and-wellbeing': 'heartbeat',
  'community-service': 'handshake',
};

/** The communities' icons: those of the app, in its blue. */
export const communityIcons = async (readIcon) => [
  ...(await Promise.all(
    Object.entries(fromIconFont).map(async ([name, icon]) => [
      name,
      (await readIcon(icon)).replace('currentColor', ink('blue')),
    ]),
  )),
  [
    'maths-and-puzzles',
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256">${line('blue', 16, 'M40 76h64M72 44v64M152 76h64M50 158l44 44M94 158l-44 44M152 164h64M152 198h64')}</svg>`,
  ],
];
