/*
 * Asks the backend for clips over HTTP and compares the bytes: a clip has to come out the same at
 * a second request, differ from its neighbour, and be cut at the right places for a range.
 */
import { createBackend } from '.';

const ask = (name: string, range?: string) =>
  createBackend({ encrypt: true }).app.request(`/audio/${name}`, { headers: range ? { Range: range } : {} });

const bytes = async (response: Response) => Buffer.from(await response.arrayBuffer());

test('clips differ, are complete wave files and are found again', async () => {
  const clip = await bytes(await ask('clip-1.wav'));
  expect(clip.readUInt32LE(4)).toBe(clip.length - 8);
  expect(clip.length).toBe(44 + 12 * 8000 * 2);
  expect(clip.equals(await bytes(await ask('clip-1.wav')))).toBe(true);
  expect(clip.equals(await bytes(await ask('clip-2.wav')))).toBe(false);
  expect((await ask('clip-x.wav')).status).toBe(404);
});

// prompt.wav lasts 4 seconds: 44 + 4 * 8000 * 2 = 64044 bytes, so its last byte is 64043. In the
// 416 row, 0 and -1 make subarray(0, 0), the empty body.
test.each([
  ['bytes=0-', 206, 0, 64043],
  ['bytes=100-199', 206, 100, 199],
  ['bytes=-10', 206, 64034, 64043],
  ['bytes=64000-99999', 206, 64000, 64043],
  ['bytes=64044-', 416, 0, -1],
])('a player may ask for %s', async (range, status, start, end) => {
  const whole = await bytes(await ask('prompt.wav'));
  const response = await ask('prompt.wav', range);
  expect(response.status).toBe(status);
  expect(response.headers.get('content-range')).toBe(`bytes ${status === 206 ? `${start}-${end}` : '*'}/64044`);
  expect((await bytes(response)).equals(whole.subarray(start, end + 1))).toBe(true);
});
