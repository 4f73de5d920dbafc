import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { followWheel } from '@/device/wheel';
import { useMotionAllowed } from './useMotionAllowed';

type PagerProps = {
  count: number;
  /** The page on show. */
  index: number;
  onIndex: (index: number) => void;
  renderPage: (position: number) => ReactNode;
  /** The pages lie below each other, and step back a little while they come and go. */
  vertical?: boolean;
  /** Has to give it a height. */
  style: StyleProp<ViewStyle>;
};

/** Without a further move for this long, the pages have come to rest. */
const REST = 80;

/** Pages as large as the pager; a swipe leads to the next. */
export function Pager({ count, index, onIndex, renderPage, vertical = false, style }: PagerProps) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const length = vertical ? frame.height : frame.width;
  const scroller = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const motionAllowed = useMotionAllowed();

  /** Where the pages rest, or are on their way to. */
  const place = useRef({ length, index: 0 });
  useEffect(() => {
    const { length: oldLength, index: oldIndex } = place.current;
    if (!length || (oldLength === length && oldIndex === index)) return;
    place.current = { length, index };
    const isNext = oldLength === length && Math.abs(index - oldIndex) === 1;
    const target = index * length;
    scroller.current?.scrollTo({ [vertical ? 'y' : 'x']: target, animated: isNext && motionAllowed });
  }, [index, length, vertical, motionAllowed]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const turn = useRef((_step: 1 | -1) => {});
  turn.current = (step) => {
    if (index + step >= 0 && index + step < count) onIndex(index + step);
  };
  useEffect(() => (vertical ? followWheel(scroller.current, (step) => turn.current(step)) : undefined), [vertical]);

  const settle = (position: number) => {
    const page = Math.min(Math.round(position / length), count - 1);
    place.current.index = page;
    if (page !== index) onIndex(page);
  };

  return (
    <View style={style} onLayout={({ nativeEvent: { layout } }) => setFrame(layout)}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        ref={scroller}
        horizontal={!vertical}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        // Pages side by side can hold nothing else that takes the keyboard's focus.
        tabIndex={vertical ? -1 : 0}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          const position = vertical ? contentOffset.y : contentOffset.x;
          offset.setValue(position);
          clearTimeout(settling.current);
          settling.current = setTimeout(() => settle(position), REST);
        }}
      >
        {Array.from({ length: count }, (_, position) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: pages keep their places
            key={position}
            aria-hidden={position !== index}
            {...(position !== index && outOfReach)}
            style={[
              styles.page,
              { height: frame.height, width: frame.width },
              vertical && length > 0 && stepBack(offset, position, length),
            ]}
          >
            {/* Only what a swipe can reach is loaded. */}
            {Math.abs(position - index) <= 1 && renderPage(position)}
          </Animated.View>
        ))}
      </ScrollView>
    </View>
  );
}

/** For a browser's keyboard; the toolkit's types lack it. */
const outOfReach: object = { inert: true };

function stepBack(offset: Animated.Value, position: number, length: number) {
  const between = (away: number) =>
    offset.interpolate({
      inputRange: [position - 1, position, position + 1].map((page) => page * length),
      outputRange: [away, 1, away],
      extrapolate: 'clamp',
    });
  return { opacity: between(0.7), transform: [{ scale: between(0.9) }] };
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
});
