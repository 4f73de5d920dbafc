import { type ClipEvents, createAudioQueue } from './createAudioQueue';

let events: ClipEvents;
const player = { open: jest.fn(), play: jest.fn(), pause: jest.fn(), close: jest.fn(), setRate: jest.fn() };
const queue = createAudioQueue((_, playerEvents) => {
  events = playerEvents;
  return player;
});
const opened = () => player.open.mock.calls.map(([clip]) => clip.url).join(' ');

beforeEach(() => {
  jest.clearAllMocks();
  queue.load([{ url: 'A' }, { url: 'B' }]);
  queue.play();
});

test('one clip follows the other, and after the last it is quiet until somebody plays that one again', () => {
  events.onEnd();
  expect(queue.getState()).toMatchObject({ index: 1, playing: true });

  events.onEnd();
  queue.next();
  expect(queue.getState()).toMatchObject({ index: 1, playing: false });
  expect(opened()).toBe('A B');

  queue.play();
  expect(opened()).toBe('A B B');
});

test('skipping goes on as before: paused stays paused, and nothing lies before the first', () => {
  queue.previous();
  expect(opened()).toBe('A');
  queue.pause();
  queue.next();
  expect(queue.getState()).toMatchObject({ index: 1, playing: false });
});

test('a clip that fails is tried anew by the next play', () => {
  events.onFailure();
  expect(queue.getState()).toMatchObject({ playing: false, failed: true });
  queue.play();
  expect(queue.getState()).toMatchObject({ playing: true, failed: false });
  expect(opened()).toBe('A A');
});

test('what a stopped player still reports counts for nothing', () => {
  queue.stop();
  events.onProgress({ playing: true, position: 5 });
  events.onEnd();
  expect(queue.getState()).toMatchObject({ index: 0, playing: false, position: 0 });
});
