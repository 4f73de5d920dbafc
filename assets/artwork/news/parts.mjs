/**
 * Turns colour names and numbers into SVG markup for the scenes. A drawing is a string or an array
 * nested to any depth, with empty values allowed; join makes one string of it, and place and
 * within call join on what they wrap. Coordinates start at the top left and y grows downwards.
 * Nothing is kept between calls, so equal arguments give equal markup.
 */
export const WIDTH = 640;
/**
 * Scenes use literal coordinates, so changing the size alters the visible area without rescaling
 * them.
 */
export const HEIGHT = 360;

/**
 * Some scenes repeat the values of white and navy in handwritten markup, which a change here does
 * not reach.
 */
const palette = {
  white: '#fff',
  ice: '#E6F4FC',
  sky: '#CDE8F8',
  steel: '#9CCBEA',
  blue: '#045BAA',
  navy: '#022E55',
  mint: '#CFF3F0',
  turquoise: '#41D4CE',
  teal: '#1F9E8F',
  forest: '#14695F',
  green: '#2FBF8F',
  meadow: '#A5E3BE',
  cream: '#FFE9BD',
  yellow: '#FFC247',
  orange: '#F5A623',
  peach: '#FFD9CC',
  coral: '#FF7F5C',
  brick: '#E8623D',
  pink: '#F93568',
  rose: '#FFABBD',
  sand: '#F3D2A2',
  wood: '#C98B4E',
  bark: '#8F5738',
  amber: '#D08C60',
  umber: '#A96A45',
  honey: '#E3AC82',
  plum: '#2B2440',
  grape: '#43357A',
  violet: '#7A68C4',
  lilac: '#DDD7F6',
};

/**
 * Scenes are built on import, so a misspelt colour stops the loading instead of ending up in a
 * picture.
 */
export function ink(name) {
  if (!palette[name]) throw new Error(`No colour is called ${name}`);
  return palette[name];
}

export const shape = (colour, d) => `<path d="${d}" fill="${ink(colour)}"/>`;
/**
 * Round ends reach half the width beyond the path, so a very short stroke serves as a dot for an
 * eye.
 */
export const line = (colour, width, d) =>
  `<path d="${d}" fill="none" stroke="${ink(colour)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const disc = (colour, x, y, radius) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${ink(colour)}"/>`;
export const oval = (colour, x, y, across, down) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${ink(colour)}"/>`;
export const box = (colour, x, y, width, height, corner = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${ink(colour)}"/>`;
export const ground = (colour, top = 0) => box(colour, 0, top, WIDTH, HEIGHT - top);

/**
 * Calls `draw` in order from 0, which callers that carry a running position depend on.
 */
export const times = (count, draw) => Array.from({ length: count }, (_, index) => draw(index));
/**
 * Dropping falsy entries lets a drawing contain optional parts, such as the tail in figure.
 */
export const join = (drawing) => [drawing].flat(Number.POSITIVE_INFINITY).filter(Boolean).join('');

export function place(x, y, drawing, { size = 1, turn = 0, mirrored = false } = {}) {
  const scale = `${mirrored ? -size : size} ${size}`;
  // The transforms act from right to left: scale, turn, then move. Scaling also thickens strokes.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${join(drawing)}</g>`;
}

/** What of a drawing lies within an outline. */
export function within(name, outline, drawing) {
  return `<clipPath id="within-${name}"><path d="${outline}"/></clipPath><g clip-path="url(#within-${name})">${join(drawing)}</g>`;
}

/** One of the people of the landing page, from the waist up. */
export const portrait = (name, x, bottom, height) =>
  `<use href="#${name}" x="${x - height / 2.2}" y="${bottom - height}" width="${height / 1.1}" height="${height}"/>`;

/** Somebody sitting or standing in front of us, looking into the picture. */
export const onlooker = (x, y, { hair = 'plum', top = 'blue', size = 1 } = {}) =>
  place(x, y, [shape(top, 'M-50 90V60q0-38 50-38t50 38v30z'), disc('amber', 0, 14, 14), disc(hair, 0, -12, 30)], {
    size,
  });

const path = (points) => `M${points.map((point) => point.join(' ')).join('L')}`;
const halfway = ([x1, y1], [x2, y2]) => [(x1 + x2) / 2, (y1 + y2) / 2];

/**
 * Joints must be parted by a comma and a space: '36 -16, 76 -26' gives two points, but without the
 * space a number reads as NaN.
 */
const joints = (limb) => limb.split(', ').map((joint) => joint.split(' ').map(Number));

/**
 * A whole person facing right. A limb is its two outer joints, such as 'elbow x y, hand x y';
 * the one behind the body comes first.
 */
export function figure({
  head,
  neck,
  hip,
  arms,
  legs,
  skin = 'amber',
  hair = 'plum',
  top = 'blue',
  trousers = 'navy',
  shoes = 'white',
  tail,
}) {
  const arm = (limb) => {
    const [elbow, hand] = joints(limb);
    // The sleeve is wider than the arm and ends halfway to the elbow.
    return [line(skin, 12, path([neck, elbow, hand])), line(top, 16, path([neck, halfway(neck, elbow)]))];
  };
  const leg = (limb) => {
    const [knee, foot] = joints(limb);
    return [
      line(skin, 14, path([hip, knee, foot])),
      line(trousers, 18, path([hip, knee])),
      line(shoes, 11, `M${foot.join(' ')}h9`),
    ];
  };
  // The torso covers the tops of the legs, and the second arm comes last so that it can pass in
  // front of the body and face.
  return [
    arm(arms[0]),
    leg(legs[0]),
    leg(legs[1]),
    line(skin, 13, path([neck, head])),
    line(top, 32, path([neck, hip])),
    place(...head, [
      tail && line(hair, 10, 'M-14-6q-16 2-22 16'),
      disc(skin, 0, 0, 19),
      shape(hair, 'M-14 15A21 21 0 1 1 19-10Q6-1-5-5-5 8-14 15z'),
      line('plum', 4, 'M11 1v1'),
      line('plum', 2.5, 'M8 10q4 2 7-1'),
    ]),
    arm(arms[1]),
  ];
}

export const cloud = (x, y, size = 1, colour = 'white') =>
  place(x, y, shape(colour, 'M-60 20a20 20 0 0 1 4-39 32 32 0 0 1 58-10 24 24 0 0 1 36 12 19 19 0 0 1 6 37z'), {
    size,
  });

/**
 * Multiplying and taking remainders scatters the stars the same way every time: index 0 lands on
 * 40 22. Every fourth star is larger.
 */
export const stars = (count, bottom, colour = 'white') =>
  times(count, (index) => disc(colour, (index * 173 + 40) % WIDTH, (index * 97 + 22) % bottom, index % 4 ? 1.8 : 3.2));

export const pine = (x, y, size = 1, colour = 'teal') =>
  place(
    x,
    y,
    [box('bark', -5, -12, 10, 14), shape(colour, 'M0-100l24 38H12l22 30H16l20 24h-72l20-24h-18l22-30h-12z')],
    { size },
  );

/**
 * The origin is the foot of the trunk, and the crown reaches 106 above it before scaling.
 */
export const tree = (x, y, size = 1, colour = 'green') =>
  place(
    x,
    y,
    [
      line('bark', 8, 'M0 0v-56M0-30l14-14'),
      disc(colour, 0, -74, 32),
      disc(colour, 22, -56, 20),
      disc(colour, -22, -56, 20),
    ],
    { size },
  );

/** A tower with lit windows, standing on y. */
export function house(x, y, width, height, colour, lit) {
  // Windows are 8 wide and repeat every 16; a width of 70 gives 3 columns, and below 24 there are
  // none.
  const columns = Math.floor((width - 8) / 16);
  const rows = Math.floor((height - 12) / 22);
  // Splits the remaining width evenly: for 70 and 3 columns, (70 - 48 + 8) / 2 = 15 on each side.
  const margin = (width - columns * 16 + 8) / 2;
  const windows = times(columns * rows, (index) => {
    const left = x + margin + (index % columns) * 16;
    return `M${left} ${y - height + 14 + Math.floor(index / columns) * 22}h8v11h-8z`;
  });
  // All windows form a single path; without `lit` the tower stays plain, as join drops the empty
  // entry.
  return [box(colour, x, y - height, width, height), lit && shape(lit, windows.join(''))];
}

/** Water with a gently waved edge, down to the bottom of the picture. */
export const water = (colour, y, start = 0) =>
  shape(colour, `M${start - 80} ${y}${times(10, () => 'q20-9 40 0t40 0').join('')}V${HEIGHT}H${start - 80}z`);

export const plant = (x, y, size = 1, pot = 'coral') =>
  place(
    x,
    y,
    [
      shape('green', 'M0-28Q-34-32-34-66 0-62 0-28Q2-72 34-78 34-36 0-28z'),
      line('teal', 4, 'M0-24v-22'),
      shape(pot, 'M-20-28h40l-5 28h-30z'),
    ],
    { size },
  );
