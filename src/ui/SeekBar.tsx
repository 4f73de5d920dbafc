import { useMemo, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';

export type SeekBarProps = {
  /** What a screen reader calls it. */
  label: string;
  /** In seconds. */
  value: number;
  max: number;
  disabled?: boolean;
  /** The user let go of the thumb. */
  onSeek: (seconds: number) => void;
};

/** Of a screen reader's swipe, in seconds. */
const STEP = 5;

/** Shows how far something has been played, and leads to another place of it. */
export function SeekBar({ label, value, max, disabled = false, onSeek }: SeekBarProps) {
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();
  const current = useRef({ width, max, onSeek });
  current.current = { width, max, onSeek };

  const drag = useMemo(() => {
    let start = 0;
    const secondsAt = (x: number) => {
      const { width, max } = current.current;
      return width ? (Math.min(Math.max(x, 0), width) / width) * max : 0;
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        start = nativeEvent.locationX;
        setDragged(secondsAt(start));
      },
      onPanResponderMove: (_, { dx }) => setDragged(secondsAt(start + dx)),
      onPanResponderRelease: (_, { dx }) => {
        setDragged(undefined);
        current.current.onSeek(secondsAt(start + dx));
      },
      onPanResponderTerminate: () => setDragged(undefined),
    });
  }, []);

  const percent = max > 0 ? Math.min(100, ((dragged ?? value) / max) * 100) : 0;

  return (
    <View
      {...(disabled ? undefined : drag.panHandlers)}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min: 0, max: Math.round(max), now: Math.round(value) }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        const target = value + (nativeEvent.actionName === 'increment' ? STEP : -STEP);
        onSeek(Math.min(Math.max(target, 0), max));
      }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.place}
    >
      <View style={styles.track}>
        <View style={[styles.played, { width: `${percent}%` }]} />
        <View style={[styles.thumb, { left: `${percent}%` }]} />
      </View>
    </View>
  );
}

const THUMB = 14;

const styles = StyleSheet.create({
  place: { flex: 1, height: 44, justifyContent: 'center' },
  // Touches are counted from the edge of the place around it.
  track: { backgroundColor: '#FFFFFF66', borderRadius: 2, height: 4, pointerEvents: 'none' },
  played: { backgroundColor: colors.primaryWhite, borderRadius: 2, height: 4 },
  thumb: {
    backgroundColor: colors.primaryWhite,
    borderRadius: THUMB / 2,
    height: THUMB,
    marginLeft: -THUMB / 2,
    position: 'absolute',
    top: 2 - THUMB / 2,
    width: THUMB,
  },
});
