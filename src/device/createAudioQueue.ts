/** A sound and what the lock screen says of it. */
export type Clip = { url: string; title?: string; artist?: string; album?: string; artwork?: string };

export type QueueState = {
  /** The place of the current clip in the queue. */
  index: number;
  playing: boolean;
  /** In seconds; the duration is 0 until the clip tells it. */
  position: number;
  duration: number;
  rate: number;
  /** The current clip could not be played; playing it again tries anew. */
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
  onProgress: (progress: Partial<Pick<QueueState, 'playing' | 'position' | 'duration'>>) => void;
  onEnd: () => void;
  onFailure: () => void;
};

const atStart = { playing: false, position: 0, duration: 0, failed: false };

export function createAudioQueue(connect: (queue: AudioQueue, events: ClipEvents) => ClipPlayer): AudioQueue {
  const listeners = new Set<() => void>();
  let clips: readonly Clip[] = [];
  let state: QueueState = { ...atStart, index: 0, rate: 1 };
  /** Whether the player holds the current clip, ready to go on. */
  let opened = false;

  function change(part: Partial<QueueState>) {
    state = { ...state, ...part };
    for (const listener of listeners) listener();
  }

  function halt(part: Partial<QueueState>) {
    opened = false;
    player.pause();
    change({ playing: false, ...part });
  }

  function open(index: number) {
    const clip = clips[index];
    if (!clip) return;
    opened = true;
    player.open(clip);
    change({ ...atStart, index });
  }

  function moveTo(index: number, playing = state.playing) {
    if (!clips[index]) return;
    open(index);
    if (playing) queue.play();
  }

  const queue: AudioQueue = {
    load(newClips) {
      queue.stop();
      clips = newClips;
      queue.setRate(1);
      change({ ...atStart, index: 0 });
    },
    play() {
      if (!opened) open(state.index);
      if (!opened) return;
      player.play();
      change({ playing: true });
    },
    pause() {
      player.pause();
      change({ playing: false });
    },
    stop() {
      opened = false;
      player.close();
      change({ playing: false, position: 0 });
    },
    next: () => moveTo(state.index + 1),
    previous: () => moveTo(state.index - 1),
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
      if (state.index < clips.length - 1) moveTo(state.index + 1, true);
      else halt({});
    },
    onFailure: () => opened && halt({ failed: true }),
  });
  return queue;
}
