/** Draws one page of a flash card. A worker: the library is large. */
import { fileURLToPath } from 'node:url';
import { parentPort, workerData } from 'node:worker_threads';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';

const [WIDTH, HEIGHT, MARGIN, PICTURE] = [780, 1300, 60, 620];

for (const weight of ['Regular', 'SemiBold', 'Bold']) {
  const file = new URL(`../../assets/fonts/Poppins-${weight}.ttf`, import.meta.url);
  GlobalFonts.registerFromPath(fileURLToPath(file), weight);
}

function linesOf(surface, text) {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (surface.measureText(longer).width <= WIDTH - 2 * MARGIN) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

async function draw({ title, category, fact, place, picture }) {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const surface = canvas.getContext('2d');
  surface.fillStyle = '#045baa';
  surface.fillRect(0, 0, WIDTH, HEIGHT);

  const image = await loadImage(picture);
  const scale = Math.max(WIDTH / image.width, PICTURE / image.height);
  const [width, height] = [image.width * scale, image.height * scale];
  surface.save();
  surface.rect(0, 0, WIDTH, PICTURE);
  surface.clip();
  surface.drawImage(image, (WIDTH - width) / 2, (PICTURE - height) / 2, width, height);
  surface.restore();

  let y = PICTURE + 70;
  const write = (text, weight, size, colour) => {
    surface.font = `${size}px ${weight}`;
    surface.fillStyle = colour;
    for (const line of linesOf(surface, text)) {
      surface.fillText(line, MARGIN, y);
      y += size * 1.35;
    }
  };
  write(category.toUpperCase(), 'SemiBold', 24, '#41d4ce');
  y += 8;
  write(title, 'SemiBold', 32, '#ffffff');
  y += 34;
  write(fact, 'Bold', 46, '#ffffff');
  y = HEIGHT - 50;
  write(place, 'Regular', 24, '#cfe3f5');
  return new Uint8Array(await canvas.encode('jpeg', 84));
}

parentPort.postMessage(await draw(workerData));
