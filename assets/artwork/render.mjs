/*
 * Renders the artwork to the picture files in assets/images and backend/images. Drawings come from
 * SVG files beside this script, from modules that build SVG text, or from mark, which recolours
 * and scales the logo's two halves. Nearly all of them go through write, which rasterises, reduces
 * the colours and saves, while the community icons are written out as SVG. The work runs from top
 * to bottom with one file finished before the next begins, so a failure stops the run and leaves
 * the earlier files in place.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { communityIcons, communityPictures } from './community/index.mjs';
import { newsPictures } from './news/index.mjs';
import { publisherLogos } from './publishers.mjs';

// Lettering needs the app's fonts, which are looked for once, when sharp is loaded.
process.env.FONTCONFIG_FILE = fileURLToPath(new URL('fonts.conf', import.meta.url));
/**
 * A static import would be evaluated before the assignment above, so sharp has to be imported
 * dynamically here.
 */
const { default: sharp } = await import('sharp');

/**
 * Both paths are resolved from this module, so the script can be started from any folder. target
 * climbs two levels to reach the project's root.
 */
const source = (name) => readFile(new URL(`${name}.svg`, import.meta.url), 'utf8');
const target = (path) => fileURLToPath(new URL(`../../${path}`, import.meta.url));

/**
 * BLUE and TURQUOISE are also the texts that mark searches for in mark.svg. They must match it
 * letter for letter, since a replace that finds nothing leaves the colour as it was without an
 * error.
 */
const BLUE = '#045BAA';
const TURQUOISE = '#41D4CE';
const WHITE = '#fff';

/**
 * The upper half must be the first path in the file and the lower half the second.
 */
const markParts = (await source('mark')).match(/<path[^>]*>/g);

/**
 * Passing null for top or bottom leaves that half out, while leaving the option off gives the
 * usual colour, because defaults apply only to undefined.
 */
function mark({ size, share, top = BLUE, bottom = TURQUOISE, background }) {
  // The mark is drawn on 100 units. For size 600 and share 0.85 the scale is 5.1 and the offset
  // 45. A share above 1 gives a negative offset, so the edges are cropped.
  const scale = (size * share) / 100;
  const offset = (size * (1 - share)) / 2;
  const [upper, lower] = markParts;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">
    ${background ? `<rect width="100%" height="100%" fill="${background}"/>` : ''}
    <g transform="translate(${offset} ${offset}) scale(${scale})">
      ${top ? upper.replace(BLUE, top) : ''}${bottom ? lower.replace(TURQUOISE, bottom) : ''}
    </g></svg>`;
}

/**
 * Callers that give a width need a viewBox starting at 0 0 in their SVG. The results of mark have
 * none, so they are called without a width and keep their own size.
 */
async function write(path, svg, { width, opaque = false, colours = 64 } = {}) {
  const drawnWidth = Number(svg.match(/viewBox="0 0 (\d+)/)?.[1]);
  // SVG is rasterised at 72 dots per inch for one pixel per unit. Raising the density draws the
  // shapes at their final size instead of enlarging pixels: a drawing 300 wide needs 216 for a
  // width of 900.
  const density = width ? (72 * width) / drawnWidth : 72;
  let image = sharp(Buffer.from(svg), { density }).resize({ width });
  if (opaque) image = image.flatten({ background: WHITE }).removeAlpha();
  // Dithering is off so that flat areas stay flat and compress well.
  image = image.png({ palette: true, colours, effort: 10, dither: 0 });
  // Drawings with few colours are smallest without loss.
  if (path.endsWith('.webp')) image = sharp(await image.toBuffer()).webp({ lossless: true, effort: 6 });
  const { size } = await image.toFile(target(path));
  console.log(`${path} ${Math.ceil(size / 1024)} KB`);
}

const images = 'assets/images';
const served = 'backend/images';

// The two base folders are not created here and must exist already.
await write(`${images}/Logo1.png`, await source('logo'), { width: 900, colours: 128 });
await write(`${images}/ic_no_network.png`, await source('no-network'), { width: 800, colours: 128 });
await write(`${images}/open-from-web.png`, await source('open-from-web'), { width: 900, colours: 128 });
await write(`${images}/robo.png`, await source('robo'), { width: 360 });
await write(`${images}/flag.png`, await source('flag'), { width: 120 });
await write(`${images}/ic_coin.png`, await source('coin'), { width: 96 });
await write(`${images}/SavedItemZero.png`, await source('saved-zero'), { width: 400 });
await write(`${images}/RecentSearch.png`, await source('recent-search'), { width: 400 });
await write(`${images}/SearchZero.png`, await source('search-zero'), { width: 400 });
await write(`${images}/ic_birthday_frame.png`, await source('birthday-frame'), { width: 810 });
await write(`${images}/ic_ribbon.png`, await source('ribbon'), { width: 810 });
await write(`${images}/ic_announcement_ico.png`, await source('announcement'), { width: 144 });
await write(`${served}/zeroDataAnalytics.webp`, await source('posts-zero'), { width: 400 });
await write(`${served}/zero_data_community.png`, await source('community-zero'), { width: 480 });
await write(`${served}/avatarBlankNew.png`, await source('avatar'), { width: 300, opaque: true });
await write(`${served}/reading-week.png`, await source('reading-week'), { width: 600 });
await write(`${served}/school.png`, await source('school'), { width: 300 });
await write(`${served}/project-cover.png`, await source('project-cover'), { width: 720, opaque: true });
await write(`${served}/winnowing.png`, await source('winnowing'), { width: 720, opaque: true });
await write(`${served}/newspaper.png`, await source('newspaper'), { width: 200 });

// Android crops a splash picture to a circle of two thirds of its canvas, so the mark keeps a margin.
const splash = { size: 600, share: 0.85 };
// The whole mark and its halves share one size and share, so they line up when laid over each
// other.
await write(`${images}/logo-mark.png`, mark(splash));
await write(`${images}/splash-mark-top.png`, mark({ ...splash, bottom: null }));
await write(`${images}/splash-mark-bottom.png`, mark({ ...splash, top: null }));

/**
 * The upper half is blue by default and would vanish on this background, so it turns white.
 */
const onBlue = { top: WHITE, background: BLUE };
await write(`${images}/icon.png`, mark({ size: 1024, share: 0.68, ...onBlue }), { opaque: true });
// No background and no opaque option here, so the surroundings stay transparent.
await write(`${images}/adaptive-foreground.png`, mark({ size: 1024, share: 0.52, top: WHITE }));
await write(`${images}/adaptive-monochrome.png`, mark({ size: 1024, share: 0.52, top: WHITE, bottom: WHITE }));
await write(`${images}/favicon.png`, mark({ size: 64, share: 1.1 }));
await write(`${images}/notification-icon.png`, mark({ size: 96, share: 1, top: WHITE, bottom: WHITE }));
await write(`${served}/mobile-logo.png`, mark({ size: 300, share: 0.78, background: WHITE }), { opaque: true });

// The landing page's pictures draw the same people and things.
const [parts] = (await source('landing/parts')).match(/<defs>.*<\/defs>/s);
/**
 * Puts the shared definitions right after the opening svg tag. The replacement is a function
 * because dollar signs in a replacement string would be read as patterns.
 */
const scene = async (name) => (await source(`landing/${name}`)).replace(/<svg[^>]*>/, (start) => start + parts);

await write(`${images}/tick.png`, await scene('tick'), { width: 64 });
await write(`${images}/share.png`, await scene('share'), { width: 96 });
/**
 * The part of a name before its first dot is also the name of the SVG in the landing folder.
 */
const landingPictures = [
  ['home-banner.webp', 900],
  ['community-banner.webp', 900],
  ['india_map.webp', 1000],
  ['reflect-act-infographics1-a.png', 620],
  ['reflect-act-infographics1-b.png', 620],
  ['ceo.png', 360],
  ['five-digital.png', 300],
  ...[1, 2, 3, 4, 5].map((number) => [`landing-slide-${number}.webp`, 700]),
  ...[1, 2, 3, 4, 5, 6, 7].map((number) => [`transformative-benefits-${number}.webp`, 400]),
];
for (const [file, width] of landingPictures) {
  await write(`${served}/${file}`, await scene(file.split('.')[0]), { width });
}

// With recursive set, an existing folder is not an error, so the script can be run again.
await mkdir(target(`${served}/news`), { recursive: true });
for (const [name, svg] of newsPictures(parts)) {
  await write(`${served}/news/${name}.webp`, svg, { width: 640, opaque: true });
}
await mkdir(target(`${served}/publishers`), { recursive: true });
for (const [slug, svg] of publisherLogos) {
  await write(`${served}/publishers/${slug}.webp`, svg, { width: 300 });
}

for (const folder of ['icons', 'people', 'schools']) {
  await mkdir(target(`${served}/community/${folder}`), { recursive: true });
}
// These paths bring their own extension and must lie in a folder made above.
for (const [path, svg, width] of communityPictures(parts)) {
  await write(`${served}/community/${path}`, svg, { width, opaque: true });
}
const readIcon = (name) => readFile(new URL(`../icon-font/svg/${name}.svg`, import.meta.url), 'utf8');
for (const [name, svg] of await communityIcons(readIcon)) {
  await writeFile(target(`${served}/community/icons/${name}.svg`), svg);
}
