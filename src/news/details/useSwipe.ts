import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { appWindow } from '@/device/window';
import { dropClick } from './dropClick';

export type Direction = 'left' | 'right' | 'up' | 'down';

/** How far a card has to be dragged to leave. */
export const FAR = { x: appWindow.width / 6, y: appWindow.height / 15 };

/** A movement this long is no press any more. */
const START = 10;

type Swipe = {
  /** Above this line also upward and downward swipes count; everywhere without one. */
  until: number | undefined;
  /** The card has left. */
  onSwiped: (direction: Direction) => void;
  /** The card is being pulled down, or no longer is. */
  onPulledDown: (down: boolean) => void;
};

/** Moves a card with the finger, and off the screen. */
export function useSwipe({ until, onSwiped, onPulledDown }: Swipe) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  useAnimatedReaction(
    () => y.value > 0,
    (down, before) => {
      if (before !== null && down !== before) scheduleOnRN(onPulledDown, down);
    },
  );

  const flyOff = (direction: Direction) => {
    'worklet';
    const sideways = direction === 'left' || direction === 'right';
    const length = sideways ? appWindow.width : appWindow.height;
    const target = direction === 'left' || direction === 'up' ? -length : length;
    (sideways ? x : y).value = withTiming(target, { duration: 50 }, (finished) => {
      if (finished) scheduleOnRN(onSwiped, direction);
    });
  };

  const drag = (axis: 'x' | 'y') => {
    const offset = axis === 'x' ? x : y;
    return Gesture.Pan()
      .maxPointers(1)
      .onUpdate(({ translationX, translationY }) => {
        'worklet';
        offset.value = axis === 'x' ? translationX : translationY;
      })
      .onEnd((_, completed) => {
        'worklet';
        scheduleOnRN(dropClick);
        if (completed && Math.abs(offset.value) > FAR[axis]) {
          const forward = offset.value > 0;
          flyOff(axis === 'x' ? (forward ? 'right' : 'left') : forward ? 'down' : 'up');
        } else {
          offset.value = withTiming(0, { duration: 150 });
        }
      });
  };

  const sideways = drag('x').activeOffsetX([-START, START]).failOffsetY([-START, START]);
  const upAndDown = drag('y').activeOffsetY([-START, START]).failOffsetX([-START, START]);
  if (until !== undefined) upAndDown.hitSlop({ top: 0, height: until });

  return { x, y, flyOff, gesture: Gesture.Race(sideways, upAndDown) };
}
