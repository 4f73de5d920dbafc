// Makes the browser's fonts from the phones' ones: compressed, and with the Hindi letters in files of their own.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const here = new URL('./', import.meta.url);
const fonts = new URL('../fonts/', here);

const textOf = (first, last) =>
  Array.from({ length: last - first + 1 }, (_, index) => String.fromCharCode(first + index)).join('');

// The letters that src/device/fonts.web.ts asks these files for.
const hindi = textOf(0x0900, 0x097f) + textOf(0xa8e0, 0xa8ff) + textOf(0x200c, 0x200d) + textOf(0x25cc, 0x25cc);
// Without the halves of surrogate pairs, which are no letters.
const others = (textOf(0x0020, 0xd7ff) + textOf(0xe000, 0xffff)).replace(new RegExp(`[${hindi}]`, 'g'), '');

async function write(name, font, letters) {
  const content = await subsetFont(font, letters, { targetFormat: 'woff2' });
  writeFileSync(new URL(`${name}.woff2`, here), content);
  console.log(`${name}.woff2 ${Math.ceil(content.length / 1024)} KB`);
}

for (const file of readdirSync(fonts).filter((name) => name.endsWith('.ttf'))) {
  const font = readFileSync(new URL(file, fonts));
  const name = file.replace('.ttf', '');
  await write(name, font, others);
  if (name.startsWith('Poppins')) await write(`${name}-Hindi`, font, hindi);
}
