import { useMemo, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { dropClick } from '@/device/dropClick';
import { useMotionAllowed } from '@/ui/useMotionAllowed';

/** A movement this long is no press any more. */
const START = 10;
/** A swipe this long turns to the next card, however slowly it ends. */
const SWIPE_DISTANCE = 40;

type CarouselSettings = {
  count: number;
  cardWidth: number;
  /** A movement has ended, on another card or on the same. */
  onSettled: () => void;
};

/** Turns a row of cards that goes round and round, with the finger or step by step. */
export function useCarousel({ count, cardWidth, onSettled }: CarouselSettings) {
  const [settled, setSettled] = useState(0);
  const duration = useMotionAllowed() ? 350 : 0;
  const latest = useRef({ duration, onSettled });
  latest.current = { duration, onSettled };

  const movement = useMemo(() => {
    // The card in the middle; it grows on and on, for the row has no end.
    const position = new Animated.Value(0);
    let goal = 0;
    let grabbedAt = 0;

    function turnTo(card: number) {
      goal = card;
      const { duration } = latest.current;
      Animated.timing(position, { toValue: card, duration, useNativeDriver: false }).start(({ finished }) => {
        if (!finished) return;
        setSettled(((card % count) + count) % count);
        latest.current.onSettled();
      });
    }

    const { panHandlers } = PanResponder.create({
      // Upward and downward swipes belong to the page.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > START && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant() {
        position.stopAnimation((value) => {
          grabbedAt = value;
        });
      },
      onPanResponderMove: (_, { dx }) => position.setValue(grabbedAt - dx / cardWidth),
      onPanResponderRelease(_, { dx }) {
        dropClick();
        turnTo(Math.round(grabbedAt) - (Math.abs(dx) > SWIPE_DISTANCE ? Math.sign(dx) : 0));
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => turnTo(Math.round(grabbedAt)),
    });

    /** Centres the card in the middle; its neighbours stand back a little. */
    const places = Array.from({ length: count }, (_, card) => {
      const middle = count / 2;
      const place = Animated.modulo(Animated.subtract(card + middle, position), count);
      const side = middle * cardWidth;
      return {
        transform: [
          { translateX: place.interpolate({ inputRange: [0, count], outputRange: [-side, side] }) },
          {
            scale: place.interpolate({
              inputRange: [middle - 1, middle, middle + 1],
              outputRange: [0.92, 1, 0.92],
              extrapolate: 'clamp',
            }),
          },
        ],
      };
    });

    return { panHandlers, places, step: (cards: number) => turnTo(goal + cards) };
  }, [count, cardWidth]);

  return { ...movement, settled };
}
