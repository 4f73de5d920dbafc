// Builds the icon font, its selection file and the app's name-to-code map from glyphs.json and svg/.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

const FAMILY = 'zentrovia';
const EM = 1024;
const BASELINE_PERCENT = 6.25;
const DESCENT = (EM * BASELINE_PERCENT) / 100;
const ASCENT = EM - DESCENT;

const root = new URL('../../', import.meta.url);
const here = new URL('./', import.meta.url);
const glyphs = JSON.parse(readFileSync(new URL('glyphs.json', here), 'utf8'));

for (const key of ['name', 'code']) {
  const values = glyphs.map((glyph) => glyph[key]);
  const repeated = values.find((value, index) => values.indexOf(value) !== index);
  if (repeated !== undefined) throw new Error(`glyphs.json: ${key} ${repeated} is used twice`);
}

/** The drawing's outline in the em square, y pointing down. */
function readOutline(file) {
  const svg = readFileSync(new URL(`svg/${file}`, here), 'utf8');
  const [, size] = svg.match(/viewBox="0 0 (\d+) \1"/) ?? [];
  const paths = [...svg.matchAll(/<path d="([^"]+)"/g)];
  if (!size || paths.length !== 1) throw new Error(`${file}: needs a square viewBox and one path`);
  return svgpath(paths[0][1])
    .abs()
    .scale(EM / size)
    .round(1)
    .toString();
}

const outlines = glyphs.map((glyph) => readOutline(glyph.svg));

const selection = {
  type: 'selection',
  icons: glyphs.map(({ name, code, label }, index) => ({
    icon: {
      paths: [outlines[index]],
      attrs: [{}],
      isMulticolor: false,
      isMulticolor2: false,
      grid: 0,
      tags: [label],
      colorPermutations: {},
    },
    attrs: [{}],
    properties: { order: index + 1, id: index, name, prevSize: 32, code },
    setIdx: 0,
    setId: 0,
    iconIdx: index,
  })),
  height: EM,
  metadata: { name: FAMILY },
  preferences: {
    fontPref: {
      prefix: 'i',
      metadata: { fontFamily: FAMILY, majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: EM, baseline: BASELINE_PERCENT, whitespace: 50 },
    },
    imagePref: { prefix: 'i', png: true, color: 0 },
    historySize: 50,
    gridSize: 16,
  },
};

const fontGlyphs = glyphs.map(({ code }, index) => {
  const outline = svgpath(outlines[index]).scale(1, -1).translate(0, ASCENT).toString();
  return `<glyph glyph-name="u${code.toString(16)}" unicode="&#${code};" d="${outline}"/>`;
});
const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${fontGlyphs.join('\n')}
</font></defs></svg>`;
// A fixed time stamp keeps the file identical from one build to the next.
const font = svg2ttf(svgFont, { ts: 0, version: '1.0', description: 'App icons', url: ' ' });

function write(path, content) {
  const file = new URL(path, root);
  mkdirSync(new URL('./', file), { recursive: true });
  writeFileSync(file, content);
}

const codes = Object.fromEntries(glyphs.map(({ name, code }) => [name, code]));
write(`assets/fonts/${FAMILY}.ttf`, font.buffer);
write('assets/icon-font/selection.json', `${JSON.stringify(selection)}\n`);
write('src/ui/icons/glyphs.json', `${JSON.stringify(codes, null, 2)}\n`);
console.log(`${glyphs.length} glyphs written`);
