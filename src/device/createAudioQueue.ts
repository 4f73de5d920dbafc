/** A sound and what the lock screen says of it. */
export type Clip = { url: string; title?: string; artist?: string; album?: string; artwork?: string };

export type QueueState = {
  /** The place of the current clip in the queue. */
  index: number;
  playing: boolean;
  /** The current clip, or its next part, is still to come. */
  loading: boolean;
  /** In seconds; the duration is 0 until the clip tells it. */
  position: number;
  duration: number;
  rate: number;
  /** How many clips in a row have just proved unplayable and were left out. */
  failures: number;
  /** No clip was left to go on with: it stands at the first of those, and playing tries them anew. */
  failed: boolean;
};

export type AudioQueue = {
  /** Takes the place of what was queued; at normal speed, and silent until it is played. */
  load: (clips: readonly Clip[]) => void;
  play: () => void;
  pause: () => void;
  /** Also leaves the lock screen; the queue stays. */
  stop: () => void;
  /** Nothing lies after the last clip or before the first. */
  next: () => void;
  previous: () => void;
  setRate: (rate: number) => void;
  getState: () => QueueState;
  subscribe: (listener: () => void) => () => void;
};

/** What a platform brings: something that plays one clip at a time. */
export type ClipPlayer = {
  open: (clip: Clip) => void;
  play: () => void;
  pause: () => void;
  close: () => void;
  setRate: (rate: number) => void;
};

/** What it tells the queue. */
export type ClipEvents = {
  onProgress: (progress: Partial<Pick<QueueState, 'playing' | 'loading' | 'position' | 'duration'>>) => void;
  onEnd: () => void;
  onFailure: () => void;
};

const atStart = { playing: false, loading: false, position: 0, duration: 0, failures: 0, failed: false };

export function createAudioQueue(connect: (queue: AudioQueue, events: ClipEvents) => ClipPlayer): AudioQueue {
  const listeners = new Set<() => void>();
  let clips: readonly Clip[] = [];
  let state: QueueState = { ...atStart, index: 0, rate: 1 };
  /** Whether the player holds the current clip, ready to go on. */
  let opened = false;
  /** Which way the listener goes through the queue: an unplayable clip is left out in the same direction. */
  let step = 1;
  let firstFailure = 0;

  function change(part: Partial<QueueState>) {
    state = { ...state, ...part };
    for (const listener of listeners) listener();
  }

  function halt(part: Partial<QueueState>) {
    opened = false;
    player.pause();
    change({ playing: false, ...part });
  }

  function open(index: number, failures = 0) {
    const clip = clips[index];
    if (!clip) return;
    opened = true;
    player.open(clip);
    change({ ...atStart, loading: true, index, failures });
  }

  function skip(direction: 1 | -1) {
    const index = state.index + direction;
    if (!clips[index]) return;
    // What broke off by itself was not paused by anybody.
    const goOn = state.playing || state.failed;
    step = direction;
    open(index);
    if (goOn) queue.play();
  }

  function leaveOut() {
    const wasHeard = state.position > 0;
    if (wasHeard) step = 1;
    if (wasHeard || state.failures === 0) firstFailure = state.index;
    const failures = wasHeard ? 1 : state.failures + 1;

    let index = state.index + step;
    if (index < 0) {
      step = 1;
      index = firstFailure + 1;
    }
    if (!clips[index]) return halt({ index: firstFailure, position: 0, failures, failed: true });
    open(index, failures);
    queue.play();
  }

  const queue: AudioQueue = {
    load(newClips) {
      queue.stop();
      clips = newClips;
      queue.setRate(1);
      change({ ...atStart, index: 0 });
    },
    play() {
      if (!opened) {
        step = 1;
        open(state.index);
      }
      if (!opened) return;
      change({ playing: true });
      player.play();
    },
    pause() {
      player.pause();
      change({ playing: false });
    },
    stop() {
      opened = false;
      player.close();
      change({ playing: false, position: 0, failed: false });
    },
    next: () => skip(1),
    previous: () => skip(-1),
    setRate(rate) {
      player.setRate(rate);
      change({ rate });
    },
    getState: () => state,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };

  const player = connect(queue, {
    onProgress: (progress) => opened && change(progress),
    onEnd() {
      if (!opened) return;
      if (state.index === clips.length - 1) return halt({});
      step = 1;
      open(state.index + 1);
      queue.play();
    },
    onFailure() {
      if (!opened) return;
      if (state.playing) leaveOut();
      // Nobody waits for a paused clip: the next play tries it anew.
      else opened = false;
    },
  });
  return queue;
}
