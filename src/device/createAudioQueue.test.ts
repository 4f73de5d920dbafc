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

describe('clips that cannot be played', () => {
  /** Has the player try clips until one of them is not among the given ones. */
  function failAt(unplayable: string) {
    for (let tries = 0; tries < 20; tries += 1) {
      if (!queue.getState().playing || !unplayable.includes(player.open.mock.lastCall?.[0].url)) return;
      events.onFailure();
    }
    throw new Error('It goes round and round');
  }

  beforeEach(() => {
    player.open.mockClear();
    queue.load([{ url: 'A' }, { url: 'B' }, { url: 'C' }, { url: 'D' }]);
    queue.play();
  });

  test.each([
    ['on the way on', 'BC', ['next'], 'A B C D', { index: 3, playing: true, failures: 2 }],
    ['on the way back', 'B', ['next', 'previous'], 'A B C B A', { index: 0, playing: true, failures: 1 }],
    ['before all others', 'A', ['next', 'previous'], 'A B A B', { index: 1, playing: true, failures: 1 }],
    ['at the end', 'CD', ['next', 'next'], 'A B C D', { index: 2, playing: false, failed: true, failures: 2 }],
  ] as const)('are left out %s', (_, unplayable, steps, tried, state) => {
    for (const step of steps) {
      queue[step]();
      failAt(unplayable);
    }
    expect(opened()).toBe(tried);
    expect(queue.getState()).toMatchObject(state);
  });

  test.each([
    ['play', 0],
    ['next', 1],
  ] as const)('when it was all of them, "%s" plays again', (step, index) => {
    failAt('ABCD');
    expect(queue.getState()).toMatchObject({ index: 0, playing: false, failed: true, failures: 4 });
    queue[step]();
    expect(queue.getState()).toMatchObject({ index, playing: true, failed: false, failures: 0 });
  });

  test('a connection that is lost on the way leads back to the clip that broke off', () => {
    failAt('A');
    events.onProgress({ position: 5 });
    failAt('BCD');
    expect(queue.getState()).toMatchObject({ index: 1, failed: true, position: 0, failures: 3 });
  });

  test('are tried anew by the next play, when they failed while it was paused', () => {
    queue.pause();
    events.onFailure();
    expect(queue.getState()).toMatchObject({ index: 0, playing: false, failed: false });
    queue.play();
    expect(opened()).toBe('A A');
  });
});

test('what a stopped player still reports counts for nothing', () => {
  queue.stop();
  events.onProgress({ playing: true, position: 5 });
  events.onEnd();
  expect(queue.getState()).toMatchObject({ index: 0, playing: false, position: 0 });
});
