/*
 * Plays a video over its cover picture, with one button to start and pause it. Whether it plays is
 * the caller's to hold; the player is mounted only while `playing` is true and its code is there,
 * so a pause removes it. The position therefore lives here and is handed to the next player.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { Picture } from '@/device/Picture';
import type { VideoHandle } from '@/device/Video';
import { AppIcon } from '@/ui/icons/AppIcon';
import { showSnackbar } from '@/ui/snackbar';
import { Touchable } from '@/ui/Touchable';
import { useVideoCode } from '@/ui/useVideoCode';

type VideoPageProps = {
  address: string;
  /** The address of the picture that covers it while it is paused. */
  cover: string;
  playing: boolean;
  onPlay: (playing: boolean) => void;
};

/** A video that goes on where it was paused, and begins anew at its end. */
export function VideoPage({ address, cover, playing, onPlay }: VideoPageProps) {
  const video = useRef<VideoHandle>(null);
  // Outlives the player: paused at 12 seconds, the next one seeks to 12 once its length is known.
  // A ref, since progress needs no render.
  const time = useRef(0);
  const pause = () => onPlay(false);
  // Pausing first turns the button back to "Play video", so that another press can try again.
  const fail = () => {
    pause();
    showSnackbar('The video cannot be played. Please try again.', { isFailure: true });
  };
  const Video = useVideoCode(playing, fail);

  // Another screen opens over it.
  const leave = useRef(pause);
  // Renewed at each render, so that leaving calls the latest `onPlay`.
  leave.current = pause;
  // The inner function runs when the screen loses focus or goes away. The callback must stay the
  // same: a new one at each render would run the cleanup and pause a video just started.
  useFocusEffect(useCallback(() => () => leave.current(), []));

  return (
    <View style={styles.page}>
      {/* Stays beneath until the video has its first picture. */}
      <Picture source={cover} contentFit="cover" style={StyleSheet.absoluteFill} />
      {playing && Video && (
        <Video
          ref={video}
          address={address}
          onLength={() => video.current?.seek(time.current)}
          onTime={(seconds) => {
            time.current = seconds;
          }}
          onRefuse={pause}
          onFailure={fail}
        />
      )}
      <Touchable
        accessibilityLabel={playing ? 'Pause video' : 'Play video'}
        onPress={() => onPlay(!playing)}
        style={styles.button}
      >
        <AppIcon name={playing ? 'Pause' : 'Play'} size={28} color={colors.primaryWhite} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', height: '100%', justifyContent: 'center', width: '100%' },
  button: {
    alignItems: 'center',
    backgroundColor: '#00000080',
    borderRadius: 32,
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
});
