import { buffer } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';
import PDFDocument from 'pdfkit';

export const MARGIN = 48;
export const BLUE = '#045baa';
export const GREY = '#5b6b7b';
const INK = '#1d2b3a';
const font = (weight) => fileURLToPath(new URL(`../assets/fonts/Poppins-${weight}.ttf`, import.meta.url));

/** A PDF in the product's fonts, written from the top down. */
export function createSheet(title) {
  const document = new PDFDocument({ size: 'A4', margin: MARGIN, bufferPages: true, info: { Title: title } });
  const output = buffer(document);
  const width = document.page.width - 2 * MARGIN;

  return {
    document,
    say: (text, weight, size, colour = INK, indent = 0) =>
      document
        .font(font(weight))
        .fontSize(size)
        .fillColor(colour)
        .text(text, MARGIN + indent, undefined, { width: width - indent, lineGap: 2 }),
    /** What is this high begins a new page rather than run over its end. */
    keepTogether(height) {
      if (document.y + height > document.page.height - MARGIN - 24) document.addPage();
    },
    /** Numbers the pages, and gives the file. */
    async finish() {
      const { count } = document.bufferedPageRange();
      for (let page = 0; page < count; page += 1) {
        document.switchToPage(page);
        // Below the margin, where a text would begin a new page.
        document.page.margins.bottom = 0;
        document.font(font('Regular')).fontSize(9).fillColor(GREY);
        document.text(`${page + 1} / ${count}`, MARGIN, document.page.height - 36, { width, align: 'right' });
      }
      document.end();
      return new Uint8Array(await output);
    },
  };
}
