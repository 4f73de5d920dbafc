import { readFile } from 'node:fs/promises';
import { createCanvas, loadImage } from '@napi-rs/canvas';

/** For a document, which takes no WebP: `picture` is a file, or what was uploaded. */
export async function readPicture(picture, most = 900) {
  const image = await loadImage(typeof picture === 'string' ? await readFile(picture) : Buffer.from(picture));
  const scale = Math.min(1, most / image.width);
  const canvas = createCanvas(Math.round(image.width * scale), Math.round(image.height * scale));
  const surface = canvas.getContext('2d');
  surface.fillStyle = '#fff';
  surface.fillRect(0, 0, canvas.width, canvas.height);
  surface.drawImage(image, 0, 0, canvas.width, canvas.height);
  return { data: await canvas.encode('jpeg', 82), ratio: canvas.height / canvas.width };
}
