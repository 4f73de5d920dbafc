import { fileURLToPath } from 'node:url';
import { createCanvas } from '@napi-rs/canvas';
import { getDocument, VerbosityLevel } from 'pdfjs-dist/legacy/build/pdf.mjs';

const WIDTH = 900;
const MOST_PAGES = 30;
/** Of documents that bring none. */
const FONTS = fileURLToPath(new URL('../../standard_fonts/', import.meta.resolve('pdfjs-dist/legacy/build/pdf.mjs')));

/** The pages of a PDF as pictures. */
export async function drawPages(data, format = 'webp') {
  const document = await getDocument({ data, standardFontDataUrl: FONTS, verbosity: VerbosityLevel.ERRORS }).promise;
  const pictures = [];
  for (let number = 1; number <= Math.min(document.numPages, MOST_PAGES); number += 1) {
    const page = await document.getPage(number);
    const viewport = page.getViewport({ scale: WIDTH / page.getViewport({ scale: 1 }).width });
    const canvas = createCanvas(viewport.width, viewport.height);
    await page.render({ canvas: null, canvasContext: canvas.getContext('2d'), viewport }).promise;
    pictures.push(new Uint8Array(await canvas.encode(format, 80)));
  }
  return pictures;
}
