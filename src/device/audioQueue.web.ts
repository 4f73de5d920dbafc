import { type AudioQueue, type Clip, type ClipEvents, createAudioQueue } from './createAudioQueue';

export const audioQueue = createAudioQueue((queue, { onProgress, onEnd, onFailure }: ClipEvents) => {
  const sound = new Audio();

  const report = () =>
    onProgress({
      // A sound that ends is paused first, although the next one follows.
      playing: !sound.paused || sound.ended,
      loading: !sound.ended && sound.readyState < sound.HAVE_FUTURE_DATA,
      position: sound.currentTime,
      duration: Number.isFinite(sound.duration) ? sound.duration : 0,
    });
  const changes = ['play', 'pause', 'waiting', 'playing', 'timeupdate', 'durationchange'];
  for (const event of changes) sound.addEventListener(event, report);
  sound.addEventListener('ended', onEnd);
  sound.addEventListener('error', () => sound.error && onFailure());

  return {
    open(clip) {
      sound.src = clip.url;
      showToSystem(clip, queue);
    },
    // A browser may refuse to begin without a press: then it stays paused.
    play: () => void sound.play().catch(report),
    pause: () => sound.pause(),
    close() {
      sound.pause();
      sound.removeAttribute('src');
      sound.load();
      hideFromSystem();
    },
    setRate(rate) {
      // The default holds for the clips that follow.
      sound.defaultPlaybackRate = rate;
      sound.playbackRate = rate;
    },
  };
});

const session = navigator.mediaSession as MediaSession | undefined;

function showToSystem({ title, artist, album, artwork }: Clip, queue: AudioQueue) {
  if (!session) return;
  session.metadata = new MediaMetadata({ title, artist, album, artwork: artwork ? [{ src: artwork }] : [] });
  session.setActionHandler('play', queue.play);
  session.setActionHandler('pause', queue.pause);
  session.setActionHandler('nexttrack', queue.next);
  session.setActionHandler('previoustrack', queue.previous);
  session.setActionHandler('stop', queue.stop);
}

function hideFromSystem() {
  if (!session) return;
  session.metadata = null;
  for (const action of ['play', 'pause', 'nexttrack', 'previoustrack', 'stop'] as const) {
    session.setActionHandler(action, null);
  }
}
