import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, StyleSheet } from 'react-native';

export type VideoHandle = { seek: (seconds: number) => void };

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  address: string;
  /** In seconds, once it is known. */
  onLength: (seconds: number) => void;
  /** In seconds, some times a second. */
  onTime: (seconds: number) => void;
  /** Without it, the video begins anew at its end. */
  onEnd?: () => void;
  /** A browser plays no sound before the user has pressed something in the page. */
  onRefuse: () => void;
  onFailure: () => void;
};

/** Fills its place with a video that plays at once, without controls. */
export function Video({ ref, address, ...events }: VideoProps) {
  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.loop = !events.onEnd;
    created.play();
  });
  const latest = useRef(events);
  latest.current = events;

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    const listeners = [
      player.addListener('sourceLoad', ({ duration }) => latest.current.onLength(duration)),
      player.addListener('timeUpdate', ({ currentTime }) => latest.current.onTime(currentTime)),
      player.addListener('playToEnd', () => latest.current.onEnd?.()),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') latest.current.onFailure();
      }),
      // The phone has paused it when the app was left.
      AppState.addEventListener('change', (state) => state === 'active' && player.play()),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [player]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Android's other kind does not keep to rounded corners.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
