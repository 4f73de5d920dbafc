/*
 * Holds the state of a video that starts playing at once: whether it is paused, its time and
 * length, and whether the controls show. The end, a refusal, a failure and leaving the screen all
 * lead to the same paused state, from which play starts again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { VideoHandle } from '@/device/Video';
import { showSnackbar } from '@/ui/snackbar';
import { useVideoCode } from '@/ui/useVideoCode';

/** Milliseconds. */
const CONTROLS_STAY = 3000;

export function useVideoStage() {
  const [paused, setPaused] = useState(false);
  const [time, setTime] = useState(0);
  const [length, setLength] = useState(0);
  const [controlsShown, setControlsShown] = useState(true);
  const video = useRef<VideoHandle>(null);

  const play = () => setPaused(false);
  // Has to stay the same function: the focus effect below would otherwise run its cleanup, which
  // is this very pause, after each render.
  const pause = useCallback(() => setPaused(true), []);
  const fail = () => {
    setPaused(true);
    showSnackbar('The video cannot be played. Please try again.', { isFailure: true });
  };
  const Video = useVideoCode(!paused, fail);

  // Another screen opens over it.
  useFocusEffect(useCallback(() => pause, [pause]));

  useEffect(() => {
    // Each showing of the controls, and each new start, gets its full 3 seconds; the cleanup drops
    // the older timer.
    if (paused || !controlsShown) return;
    const timer = setTimeout(() => setControlsShown(false), CONTROLS_STAY);
    return () => clearTimeout(timer);
  }, [paused, controlsShown]);

  const end = () => {
    setTime(0);
    setPaused(true);
  };

  return {
    /** Missing until its code has come. */
    Video,
    video,
    events: { onLength: setLength, onTime: setTime, onEnd: end, onRefuse: pause, onFailure: fail },
    paused,
    play,
    pause,
    time,
    length,
    controlsShown,
    toggleControls: () => setControlsShown(!controlsShown),
  };
}
