/*
 * Turns eleven small designs into complete SVG texts of 300 by 120 units, paired with the slug
 * each belongs to. A design is a list that may mix helper results, nested lists and hand-written
 * markup, and join makes one string of it at the end. Lettering is real SVG text rather than
 * outlines, so the program that renders it must be able to find the Poppins font. Later entries
 * are painted over earlier ones.
 */
import { box, disc, ink, join, line, place, shape, times } from './news/parts.mjs';

/**
 * The text goes into the markup unescaped, so callers must pass characters such as the ampersand
 * as entities. y is the baseline, and x is the left end of the text unless centred makes it the
 * middle.
 */
function word(text, x, y, size, colour, { weight = 700, spacing = 0, italic = false, centred = false } = {}) {
  const style = `font-family="Poppins" font-size="${size}" font-weight="${weight}" letter-spacing="${spacing}"`;
  // The optional attributes bring their own leading space, so leaving them out still gives a valid
  // tag.
  return `<text x="${x}" y="${y}" fill="${ink(colour)}" ${style}${italic ? ' font-style="italic"' : ''}${centred ? ' text-anchor="middle"' : ''}>${text}</text>`;
}

const harbourPost = [
  shape('blue', 'M12 24h72v50q0 26-36 36-36-10-36-36z'),
  shape('white', 'M40 54h16l5 36H35zM38 42h20v9H38z'),
  shape('yellow', 'M36 40l12-10 12 10z'),
  line('turquoise', 5, 'M22 92q13-8 26 0t26 0'),
  word('THE', 99, 34, 13, 'blue', { weight: 600, spacing: 4 }),
  word('Harbour', 97, 72, 44, 'navy', { spacing: -1 }),
  word('Post', 97, 109, 44, 'blue', { spacing: -1 }),
];

/**
 * The eye stands in for the first letter, which is why the word beside it starts with its second.
 * It reaches x 58 and the lettering begins at 62. The group is enlarged by 1.18, so inner
 * coordinates are not final ones.
 */
const youngObserver = place(
  -2,
  -14,
  [
    word('young', 16, 50, 42, 'coral', { spacing: -1 }),
    disc('navy', 36, 83, 22),
    disc('white', 36, 83, 13),
    disc('navy', 40, 80, 7),
    word('bserver', 62, 99, 48, 'navy', { spacing: -1 }),
  ],
  { size: 1.18 },
);

const morningLantern = [
  line('plum', 5, 'M34 30q0-18 16-18t16 18'),
  box('plum', 24, 28, 52, 10, 4),
  shape('yellow', 'M28 38h44l6 52H22z'),
  shape('white', 'M50 48q18 20 8 34H42q-10-14 8-34z'),
  box('plum', 18, 90, 64, 12, 4),
  word('MORNING', 98, 47, 23, 'orange', { weight: 600, spacing: 7 }),
  word('Lantern', 96, 94, 53, 'plum', { weight: 600, spacing: -1 }),
];

/**
 * An ellipse looks the same after half a turn, so 0, 60 and 120 degrees spread three of them
 * evenly. They are centred on the origin for the rotation and then placed at 50, 60, under the
 * pink disc. Raw markup has to call ink itself for its colour.
 */
const scienceCourier = [
  place(
    50,
    60,
    [0, 60, 120].map(
      (turn) =>
        `<ellipse rx="38" ry="14" fill="none" stroke="${ink('teal')}" stroke-width="5" transform="rotate(${turn})"/>`,
    ),
  ),
  disc('pink', 50, 60, 8),
  word('The Science', 102, 54, 29, 'teal', { weight: 500, italic: true }),
  word('Courier', 101, 94, 44, 'forest', { spacing: -1 }),
];

/**
 * Tiles are drawn around their centres, so the turn tilts a letter with its tile. Centres are 48
 * apart and tiles 42 wide. The letter on the yellow tile is navy, where the others are white.
 */
const playgroundPress = [
  [...'PLAY'].map((letter, index) =>
    place(
      39 + index * 48,
      38,
      [
        box(['pink', 'yellow', 'turquoise', 'blue'][index], -21, -21, 42, 42, 10),
        word(letter, 0, 11, 30, index === 1 ? 'navy' : 'white', { centred: true }),
      ],
      { turn: index % 2 ? 7 : -6 },
    ),
  ),
  line('coral', 8, 'M218 58q26-2 34-22t34-20'),
  word('ground press', 17, 98, 38, 'navy', { spacing: -0.5 }),
];

const hilltopHerald = [
  shape('meadow', 'M20 72Q110 6 180 50q50-22 100 22z'),
  shape('green', 'M20 72Q150 22 280 72z'),
  line('navy', 4, 'M128 42V10'),
  shape('coral', 'M130 9l28 8-28 9z'),
  word('HILLTOP HERALD', 151, 102, 29, 'forest', { centred: true, spacing: 0.5 }),
];

const greenCompass = [
  disc('green', 54, 60, 42),
  disc('white', 54, 60, 32),
  shape('forest', 'M74 36L62 68 46 52z'),
  shape('meadow', 'M34 84l12-32 16 16z'),
  word('green', 108, 56, 40, 'green', { weight: 500, spacing: -1 }),
  word('compass', 108, 92, 40, 'forest', { weight: 600, spacing: -1.5 }),
];

/**
 * Four scallops of 23 run from x 194 to 286, and an arc radius of 11.5 is exactly half that width.
 */
const marketAndMaker = [
  word('Market', 14, 56, 44, 'brick', { spacing: -1 }),
  word('Maker', 136, 102, 44, 'navy', { spacing: -1 }),
  disc('yellow', 100, 86, 25),
  word('&amp;', 100, 98, 34, 'navy', { centred: true }),
  times(4, (index) => shape(index % 2 ? 'peach' : 'brick', `M${194 + index * 23} 22h23v20a11.5 11 0 0 1-23 0z`)),
];

/**
 * The outline is inset by 8 all round, and its radius of 40 is half its height, which keeps the
 * ends round. Its colour is written out and doesn't go through ink.
 */
const stadiumWeekly = [
  box('navy', 6, 12, 288, 96, 48),
  '<rect x="14" y="20" width="272" height="80" rx="40" fill="none" stroke="#41D4CE" stroke-width="4"/>',
  word('STADIUM', 150, 65, 41, 'white', { centred: true, spacing: 1 }),
  word('WEEKLY', 153, 88, 17, 'yellow', { weight: 600, centred: true, spacing: 7 }),
];

const nightTrainReview = [
  box('grape', 8, 10, 90, 100, 14),
  disc('cream', 74, 32, 11),
  disc('grape', 69, 28, 10),
  box('yellow', 32, 40, 42, 48, 10),
  box('grape', 39, 48, 28, 16, 4),
  disc('grape', 42, 76, 4),
  disc('grape', 64, 76, 4),
  line('lilac', 4, 'M36 92l-8 12M70 92l8 12M32 99h42'),
  word('THE', 112, 32, 13, 'violet', { weight: 600, spacing: 4 }),
  word('Night Train', 111, 64, 31, 'grape', { spacing: -1 }),
  word('Review', 111, 100, 36, 'violet', { weight: 500, italic: true }),
];

const tomorrowLab = [
  word('tomorrow', 14, 54, 46, 'blue', { weight: 500, spacing: -1.5 }),
  line('turquoise', 7, 'M18 88h128'),
  shape('turquoise', 'M140 74l24 14-24 14z'),
  box('turquoise', 182, 66, 98, 44, 22),
  word('lab', 231, 99, 34, 'navy', { centred: true }),
];

/**
 * The keys become file names when render.mjs writes the logos, so renaming one renames its
 * picture.
 */
const logos = {
  'the-harbour-post': harbourPost,
  'young-observer': youngObserver,
  'morning-lantern': morningLantern,
  'the-science-courier': scienceCourier,
  'playground-press': playgroundPress,
  'hilltop-herald': hilltopHerald,
  'green-compass': greenCompass,
  'market-and-maker': marketAndMaker,
  'stadium-weekly': stadiumWeekly,
  'the-night-train-review': nightTrainReview,
  'tomorrow-lab': tomorrowLab,
};

/**
 * Keeps the order of the keys above. The viewBox must stay in this form, because render.mjs reads
 * the drawing's width from it.
 */
export const publisherLogos = Object.entries(logos).map(([slug, logo]) => [
  slug,
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 120">${join(logo)}</svg>`,
]);
