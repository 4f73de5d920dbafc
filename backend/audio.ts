/*
 * Serves generated tunes as WAV files. The requested name gives a number and a length, from which
 * tune() composes notes and adds them up in one array of samples; wav() packs these behind a
 * header, and served() sends the whole file or one range of it. Clips are computed anew at each
 * request and not stored, so the parts of a clip fit together only because the same number gives
 * the same bytes.
 */
import type { Hono } from 'hono';
import { refuse } from './replies';

const RATE = 8000;
const HEADER_BYTES = 44;
/** Any order of these five notes sounds friendly. */
const scale = [0, 2, 4, 7, 9];

/** Stands in for the spoken news: a little tune for each clip. */
export function addAudio(app: Hono) {
  app.get('/audio/:name', (context) => {
    const name = context.req.param('name');
    const [, number] = name.match(/^clip-(\d{1,4})\.wav$/) ?? [];
    const tunes: Record<string, () => Buffer> = {
      'fallback.wav': () => tune(0, 12),
      'prompt.wav': () => tune(4, 4),
    };
    // The number is still text here, so "0" counts as one: clip-0.wav plays tune(0, 12), the same
    // as fallback.wav.
    const play = number ? () => tune(Number(number), 12) : tunes[name];
    if (!play) refuse(404, 'No such clip');
    return served(play(), context.req.header('range'));
  });
}

/** Browsers ask for a part of a clip when somebody moves to another moment of it. */
function served(clip: Buffer, range?: string) {
  const headers = { 'Content-Type': 'audio/wav', 'Accept-Ranges': 'bytes' };
  const [, from, to] = range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!from && !to) {
    return new Response(new Uint8Array(clip), { headers: { ...headers, 'Content-Length': String(clip.length) } });
  }
  // Without a first position, the second one counts bytes from the end: "bytes=-10" of 64044 bytes
  // starts at 64034 and runs to 64043.
  const start = from ? Number(from) : Math.max(0, clip.length - Number(to));
  const end = from && to ? Math.min(Number(to), clip.length - 1) : clip.length - 1;
  if (start > end) {
    return new Response(null, { status: 416, headers: { ...headers, 'Content-Range': `bytes */${clip.length}` } });
  }
  const part = new Uint8Array(clip.subarray(start, end + 1));
  return new Response(part, {
    status: 206,
    headers: {
      ...headers,
      'Content-Length': String(part.length),
      'Content-Range': `bytes ${start}-${end}/${clip.length}`,
    },
  });
}

function tune(number: number, seconds: number) {
  const sound = new Float64Array(RATE * seconds);
  const beat = 0.36 + (number % 5) * 0.04;
  const lowest = 220 * 2 ** ((number % 7) / 12);
  let step = number % scale.length;
  let dice = number + 1;
  // The last notes have time to fade.
  for (let time = 0; time < seconds - 1.2; ) {
    strike(sound, time, pitch(lowest, step));
    // A fixed sequence instead of Math.random() keeps a clip the same at each request. For number
    // 1, dice goes from 2 to 59559187 and chance is 908: 908 % 5 - 2 moves step from 1 to 2, and
    // 908 % 3 is 2, so the next note follows after one beat of 0.4 seconds.
    dice = (dice * 1103515245 + 12345) % 2 ** 31;
    const chance = Math.floor(dice / 65536);
    step = Math.min(9, Math.max(0, step + (chance % 5) - 2));
    time += chance % 3 === 0 ? beat * 2 : beat;
  }
  return wav(sound);
}

/**
 * Steps past the fifth go on an octave higher: with 220 Hz as the lowest note, step 7 is one
 * octave and 4 semitones up, about 554 Hz.
 */
const pitch = (lowest: number, step: number) =>
  lowest * 2 ** (Math.floor(step / scale.length) + (scale[step % scale.length] ?? 0) / 12);

/** Adds a soft note, like one of a music box. */
function strike(sound: Float64Array, time: number, frequency: number) {
  const start = Math.round(time * RATE);
  const length = Math.min(RATE * 1.2, sound.length - start);
  for (let sample = 0; sample < length; sample += 1) {
    const age = sample / RATE;
    const angle = 2 * Math.PI * frequency * age;
    // The note swells for 15 ms and reaches zero at its end, because a sudden start or stop would
    // be heard as a click.
    const loudness = Math.min(1, age / 0.015) * Math.exp(-3.5 * age) * (1 - sample / length);
    sound[start + sample] = (sound[start + sample] ?? 0) + loudness * (Math.sin(angle) + 0.25 * Math.sin(2 * angle));
  }
}

/** 16-bit mono. */
function wav(sound: Float64Array) {
  const file = Buffer.alloc(HEADER_BYTES + sound.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(sound.length * 2, 40);
  sound.forEach((value, index) => {
    // Notes overlap and add up, so the sum is scaled down and then limited; writeInt16LE throws on
    // a value outside 16 bits.
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, value * 0.3)) * 32767), HEADER_BYTES + index * 2);
  });
  return file;
}
