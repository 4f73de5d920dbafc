/** Makes the video that schools share. Needs ffmpeg: `node` and this file. */
import { execFileSync } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join as joinPath } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { box, cloud, disc, HEIGHT, join, line, place, shape, times, tree, WIDTH } from '../news/parts.mjs';

/**
 * Sets the times the frames are drawn for, the rate ffmpeg reads them at and its key frame
 * distance of two seconds, so the three stay in step. With 14 seconds it makes 168 frames.
 */
const FRAMES_A_SECOND = 12;
const SECONDS = 14;
const served = fileURLToPath(new URL('../../../backend/images/community/', import.meta.url));

const boat = (x, time, colour) =>
  place(
    x,
    262 + Math.sin(time * 3 + x) * 4,
    [
      shape('white', 'M-52 0h104l-26 34h-52z'),
      shape('sky', 'M-52 0h52l-10 34h-16z'),
      shape('white', 'M0-58L34 0h-68z'),
      shape(colour, 'M0-58L34 0H0z'),
      line('navy', 4, 'M0-58v-20'),
      shape(colour, `M0-78l24 ${8 + Math.sin(time * 9) * 3}-24 8z`),
    ],
    { turn: Math.sin(time * 2.4 + x) * 5 },
  );

/**
 * One crest and trough take 80 units, so the remainder jumps back by exactly one wave and the
 * water seems to flow on. The wave that runs left adds 800, ten whole waves, which keeps its
 * remainder from turning negative.
 */
const wave = (colour, y, shift) =>
  shape(colour, `M${-160 + (shift % 80)} ${y}${times(12, () => 'q20-12 40 0t40 0').join('')}V${HEIGHT}H-160z`);

/** Three paper boats race; the one that starts last wins. */
function frame(time) {
  const finish = 560;
  // At 14 seconds, start plus speed times time gives 424, 446 and 510, so the boat that began at
  // 20 leads; the sine adds a sway of up to 12.
  const along = (speed, start) => start + speed * time + Math.sin(time * 1.3 + speed) * 12;
  return [
    box('sky', 0, 0, WIDTH, HEIGHT),
    disc('yellow', 90 + time * 8, 80 - time, 38),
    cloud(170 - time * 6, 70, 0.8),
    cloud(520 - time * 9, 100, 1),
    shape('meadow', 'M0 220q160-50 320-20t320-16v80H0z'),
    tree(70, 214, 0.9, 'teal'),
    tree(470, 204, 1),
    wave('steel', 236, time * 20),
    times(6, (index) => box(index % 2 ? 'white' : 'plum', finish, 130 + index * 18, 14, 18)),
    boat(along(26, 60), time, 'coral'),
    wave('turquoise', 278, -time * 26 + 800),
    place(0, 36, boat(along(29, 40), time + 1, 'violet')),
    place(0, 66, boat(along(35, 20), time + 2, 'pink')),
    wave('teal', 342, time * 34),
    time > 12 &&
      times(30, (index) =>
        place(
          (index * 97) % WIDTH,
          ((index * 137) % 230) + (time - 12) * 60,
          box(['pink', 'yellow', 'coral', 'violet'][index % 4], -5, -8, 10, 16, 2),
          { turn: index * 40 + time * 90 },
        ),
      ),
  ];
}

const picture = (time) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">${join(frame(time))}</svg>`,
    ),
  );

const frames = await mkdtemp(joinPath(tmpdir(), 'frames-'));
for (let index = 0; index < SECONDS * FRAMES_A_SECOND; index += 1) {
  // Three digits, 000 to 167, match the %03d that ffmpeg counts through.
  await picture(index / FRAMES_A_SECOND)
    .png()
    .toFile(joinPath(frames, `${String(index).padStart(3, '0')}.png`));
}
await picture(6).webp({ quality: 80 }).toFile(`${served}boat-race.webp`);

// A small tune: each note is a bell that fades.
const tune = [523, 659, 784, 659, 698, 880, 784, 0, 587, 698, 880, 698, 784, 1047, 784, 0];
/**
 * eq() is 1 for the step being played and 0 for the others, so the sum is one pitch: at 1 second,
 * step 2, it is 784. Each step fades over 0.4 seconds, a pitch of 0 is silence, and the 16 steps
 * repeat after 6.4 seconds.
 */
const note = `0.25*exp(-5*mod(t,0.4))*sin(2*PI*t*(${tune.map((pitch, index) => `${pitch}*eq(mod(floor(t/0.4),${tune.length}),${index})`).join('+')}))`;
// Baseline H.264 with the index in front plays on every phone and in every browser.
execFileSync(
  'ffmpeg',
  [
    ...['-y', '-v', 'error', '-framerate', FRAMES_A_SECOND, '-i', joinPath(frames, '%03d.png')],
    ...['-f', 'lavfi', '-i', `aevalsrc=${note.replaceAll(',', '\\,')}:d=${SECONDS}`],
    ...['-c:v', 'libx264', '-profile:v', 'baseline', '-pix_fmt', 'yuv420p', '-crf', 31, '-g', FRAMES_A_SECOND * 2],
    ...['-c:a', 'aac', '-b:a', '48k', '-movflags', '+faststart', '-map_metadata', -1, `${served}boat-race.mp4`],
  ].map(String),
);
// execFileSync has waited for ffmpeg, so nothing reads the frames any more.
await rm(frames, { recursive: true });
