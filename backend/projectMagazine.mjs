/** Writes the summary of a project as a PDF. A worker: it takes a while, and the libraries are large. */
import { parentPort, workerData } from 'node:worker_threads';
import { readPicture } from './pictures.mjs';
import { BLUE, createSheet, GREY, MARGIN } from './sheet.mjs';

/**
 * Writes from top to bottom, with document.y as the place where the next text starts. Whatever is
 * drawn at a fixed position has to move it by hand.
 */
async function write({ title, brief, cover, facts, participants, contributions }) {
  const { document, say, keepTogether, finish } = createSheet(title);
  const head = (text) => {
    // Asks for more room than the heading takes, so that it does not end up alone at the foot of a
    // page.
    keepTogether(90);
    document.y += 14;
    say(text, 'SemiBold', 15, BLUE);
    document.y += 4;
  };

  const band = 210;
  const { data, ratio } = await readPicture(cover);
  document.save().rect(0, 0, document.page.width, band).clip();
  // Makes the cover fill the band and centres it; the clip cuts off the rest. On a page 600 wide,
  // a ratio of 0.5 gives a height of 300, which starts 45 above the page; at 0.25 the height is
  // raised to 210 and the width of 840 starts at -120.
  const height = Math.max(band, document.page.width * ratio);
  document.image(data, (document.page.width - height / ratio) / 2, (band - height) / 2, { height }).restore();
  document.y = band + 24;
  say(title, 'Bold', 26, BLUE);
  say(brief, 'Regular', 12);
  document.y += 10;
  for (const [name, value] of facts) say(`${name}: ${value}`, 'Regular', 10, GREY);
  head('Who took part');
  say(participants.join(', ') || 'Nobody yet.', 'Regular', 11);

  head('Contributions');
  if (contributions.length === 0) say('There are none yet.', 'Regular', 11);
  for (const { author, headline, text, picture } of contributions) {
    const image = picture && (await readPicture(picture));
    // Fits the picture into 240 by 170 and keeps its shape: a square becomes 170 by 170, a ratio
    // of 0.5 gives 240 by 120.
    const size = image && { width: Math.min(240, 170 / image.ratio), height: Math.min(240 * image.ratio, 170) };
    // Asked before the author is written, so that name, first lines and picture share a page.
    keepTogether(70 + (size?.height ?? 0));
    say(author, 'SemiBold', 10, GREY);
    if (headline) say(headline, 'SemiBold', 12);
    say(text, 'Regular', 11);
    if (size) {
      const top = document.y + 4;
      document.image(image.data, MARGIN, top, size);
      document.rect(MARGIN, top, size.width, size.height).lineWidth(0.5).stroke('#d5dce3');
      document.y += size.height + 8;
    }
    document.y += 10;
  }

  return finish();
}

parentPort.postMessage(await write(workerData));
