import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale } from '@/core/theme';
import { startStopwatch } from '@/device/stopwatch';
import { ringColor } from './ringColor';

type CountdownRingProps = {
  /** All the time there is. */
  seconds: number;
  /** Tells how many milliseconds of it have passed; counts from the first drawing on where it is left out. */
  clock?: () => number;
  /** Called once, when the time is up. */
  onEnd: () => void;
};

export function CountdownRing({ seconds, clock, onEnd }: CountdownRingProps) {
  const [readClock] = useState(() => clock ?? startStopwatch());
  const [elapsed, setElapsed] = useState(readClock);
  const remaining = Math.max(0, seconds - elapsed / 1000);
  const isOver = remaining === 0;
  const latest = useRef(onEnd);
  latest.current = onEnd;

  useEffect(() => {
    if (isOver) return latest.current();
    const timer = setInterval(() => setElapsed(readClock()), 250);
    return () => clearInterval(timer);
  }, [isOver, readClock]);

  const left = Math.ceil(remaining);
  const degrees = 360 * (remaining / seconds);
  const color = ringColor(remaining);
  return (
    <View accessible accessibilityRole="timer" accessibilityLabel={`${left} seconds left`} style={styles.ring}>
      <View style={styles.line} />
      <HalfRing degrees={Math.min(180, degrees)} color={color} />
      <View style={styles.leftHalf}>
        <HalfRing degrees={Math.max(0, degrees - 180)} color={color} />
      </View>
      <Text allowFontScaling={false} style={styles.seconds}>
        {left}
      </Text>
    </View>
  );
}

/** Draws up to 180 degrees, clockwise from the top: a half ring that turns into sight from the left. */
const HalfRing = ({ degrees, color }: { degrees: number; color: string }) => (
  <View style={[styles.half, styles.right]}>
    <View style={[styles.turning, { transform: [{ rotate: `${degrees}deg` }] }]}>
      <View style={styles.half}>
        <View style={[styles.line, { borderColor: color }]} />
      </View>
    </View>
  </View>
);

const SIZE = isLargeScreen ? moderateScale(30) : 60;
const WIDTH = isLargeScreen ? 5 : 8;

const styles = StyleSheet.create({
  ring: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
  line: {
    borderColor: colors.lightGray,
    borderRadius: SIZE / 2,
    borderWidth: WIDTH,
    height: SIZE,
    left: 0,
    position: 'absolute',
    width: SIZE,
  },
  half: { height: SIZE, overflow: 'hidden', position: 'absolute', width: SIZE / 2 },
  right: { left: SIZE / 2 },
  turning: { height: SIZE, left: -SIZE / 2, width: SIZE },
  leftHalf: { height: SIZE, position: 'absolute', transform: [{ rotate: '180deg' }], width: SIZE },
  seconds: { color: colors.deleteBtn, fontFamily: fonts.semibold, fontSize: moderateScale(isLargeScreen ? 8 : 14) },
});
