import { useMemo, useRef } from 'react';
import { Animated, PanResponder } from 'react-native';
import { dropClick } from '@/device/dropClick';
import { appWindow } from '@/device/window';

export type Direction = 'left' | 'right' | 'up' | 'down';

/** How far a card has to be dragged to leave. */
export const FAR = { x: appWindow.width / 6, y: appWindow.height / 15 };

/** A movement this long is no press any more. */
const START = 10;

type Swipe = {
  /** The card has left. */
  onSwiped: (direction: Direction) => void;
  /** The card is being pulled down, or no longer is. */
  onPulledDown: (down: boolean) => void;
};

/** Moves a card with the finger, and off the screen. */
export function useSwipe(swipe: Swipe) {
  const latest = useRef(swipe);
  latest.current = swipe;

  return useMemo(() => {
    const place = new Animated.ValueXY();
    let sideways = false;
    let scrolls = false;

    const glide = (x: number, y: number, duration: number) =>
      Animated.timing(place, { toValue: { x, y }, duration, useNativeDriver: false });

    const flyOff = (direction: Direction) => {
      const forward = direction === 'right' || direction === 'down' ? 1 : -1;
      const isVertical = direction === 'up' || direction === 'down';
      latest.current.onPulledDown(direction === 'down');
      glide(isVertical ? 0 : forward * appWindow.width, isVertical ? forward * appWindow.height : 0, 50).start(
        ({ finished }) => finished && latest.current.onSwiped(direction),
      );
    };
    const returnToPlace = () => glide(0, 0, 150).start(() => latest.current.onPulledDown(false));

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        scrolls = false;
        return false;
      },
      onMoveShouldSetPanResponder(_, { dx, dy }) {
        sideways = Math.abs(dx) > Math.abs(dy);
        return Math.max(Math.abs(dx), Math.abs(dy)) > START && (sideways || !scrolls);
      },
      onPanResponderMove(_, { dx, dy }) {
        place.setValue(sideways ? { x: dx, y: 0 } : { x: 0, y: dy });
        latest.current.onPulledDown(!sideways && dy > 0);
      },
      onPanResponderRelease(_, { dx, dy }) {
        dropClick();
        if (sideways && Math.abs(dx) > FAR.x) flyOff(dx > 0 ? 'right' : 'left');
        else if (!sideways && Math.abs(dy) > FAR.y) flyOff(dy > 0 ? 'down' : 'up');
        else returnToPlace();
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: returnToPlace,
    });

    return {
      place,
      flyOff,
      panHandlers,
      /** The finger has come down on a text that scrolls, and so leaves upward and downward moves to it. */
      letScroll() {
        scrolls = true;
      },
    };
  }, []);
}
