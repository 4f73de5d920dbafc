import { useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import { appWindow } from '@/device/window';
import { type CutChange, changeCut, wholeCut } from './cut';

type Fingers = { count: number; x: number; y: number; spread: number };

function fingersOf({ nativeEvent }: GestureResponderEvent): Fingers {
  const [first = nativeEvent, second] = nativeEvent.touches;
  if (!second) return { count: 1, x: first.pageX, y: first.pageY, spread: 1 };
  return {
    count: 2,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.max(1, Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY)),
  };
}

/** As large as a dialog has room for. */
function frameOf(ratio: number) {
  const height = Math.min(appWindow.height * 0.45, (appWindow.width * 0.7) / ratio);
  return { width: height * ratio, height };
}

/** The cut that a crop frame shows, dragged with one finger and enlarged with two. */
export function useCut(pictureRatio: number, frameRatio: number) {
  const frame = frameOf(frameRatio);
  const [cut, setCut] = useState(wholeCut);
  const change = (by: CutChange) => setCut((current) => changeCut(current, by, pictureRatio, frameRatio));

  const newest = useRef({ change, frame });
  newest.current = { change, frame };

  const { panHandlers } = useMemo(() => {
    let last: Fingers | undefined;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The card around the frame may scroll.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        last = fingersOf(event);
      },
      onPanResponderMove: (event) => {
        const now = fingersOf(event);
        const { change, frame } = newest.current;
        // A finger more or less moves the middle, but not the picture.
        if (last?.count === now.count)
          change({
            right: (now.x - last.x) / frame.width,
            down: (now.y - last.y) / frame.height,
            factor: now.spread / last.spread,
          });
        last = now;
      },
    });
  }, []);

  return { cut, change, frame, panHandlers };
}
