import { createAudioPlayer } from 'expo-audio';

/** Plays a sound once. The returned function ends it early. */
export function playClip(address: string, onStart: () => void) {
  const player = createAudioPlayer(address);
  let started = false;

  const end = () => {
    listener.remove();
    player.pause();
    player.remove();
  };
  const listener = player.addListener('playbackStatusUpdate', ({ playing, didJustFinish, error }) => {
    if (error) console.warn('Clip not played');
    if (playing && !started) {
      started = true;
      onStart();
    }
    if (didJustFinish || error) end();
  });
  try {
    player.play();
  } catch {
    // During a call an iPhone refuses.
    console.warn('Clip not played');
    end();
  }
  return end;
}
