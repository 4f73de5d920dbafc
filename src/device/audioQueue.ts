import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { createAudioQueue } from './createAudioQueue';
import { isWebAddress } from './openAddress';

/** The lock screen shows only a player that shares the loudspeaker with nobody. */
const claimLoudspeaker = () =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' }).catch(() =>
    console.warn('Sound in the background is not available'),
  );

claimLoudspeaker();

export const audioQueue = createAudioQueue((_, { onProgress, onEnd, onFailure }) => {
  // Between two clips iOS would otherwise end the sound of an app in the background.
  const player = createAudioPlayer(null, { updateInterval: 250, keepAudioSessionActive: true });
  let open = false;
  let onLockScreen = false;

  player.addListener('playbackStatusUpdate', (status) => {
    // Started from the lock screen after the app has closed it.
    if (!open) return void (status.playing && player.pause());
    if (status.error) return onFailure();
    if (status.didJustFinish) return onEnd();
    // While a clip loads, the player cannot tell whether it is going to play.
    if (!status.isLoaded || status.isBuffering) return onProgress({ loading: true });
    onProgress({
      loading: false,
      playing: status.timeControlStatus !== 'paused',
      position: status.currentTime,
      duration: status.duration,
    });
  });

  return {
    open({ url, title, artist, album, artwork }) {
      open = true;
      if (Platform.OS === 'ios') {
        // A video has left it to be shared.
        claimLoudspeaker();
        // Else the new clip plays as soon as it has come, whatever was pressed meanwhile.
        player.pause();
      }
      player.replace(url);
      // Phones throw at a picture's address that is none.
      const artworkUrl = artwork && isWebAddress(artwork) ? artwork : undefined;
      const metadata = { title, artist, albumTitle: album, artworkUrl };
      if (onLockScreen) player.updateLockScreenMetadata(metadata);
      else player.setActiveForLockScreen(true, metadata);
      onLockScreen = true;
    },
    play() {
      try {
        player.play();
      } catch {
        // During a call an iPhone refuses: it stays paused.
        onProgress({ playing: false });
      }
    },
    pause: () => player.pause(),
    close() {
      open = false;
      player.pause();
      // On iOS each return to the lock screen would add its buttons' handlers once more, so there it stays.
      if (!onLockScreen || Platform.OS === 'ios') return;
      player.setActiveForLockScreen(false);
      onLockScreen = false;
    },
    setRate: (rate) => player.setPlaybackRate(rate),
  };
});
