import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale } from '@/core/theme';
import { ringColor } from './ringColor';

type CountdownRingProps = {
  /** All the time there is, from the first drawing on. */
  seconds: number;
  /** Called once, when the time is up. */
  onEnd: () => void;
};

/**
 * Milliseconds since this was called. The date goes on while a phone sleeps, the other clock while somebody sets the
 * date back: the one that is ahead is right.
 */
function startClock() {
  const [date, time] = [Date.now(), performance.now()];
  return () => Math.max(Date.now() - date, performance.now() - time);
}

export function CountdownRing({ seconds, onEnd }: CountdownRingProps) {
  const [readClock] = useState(startClock);
  const [elapsed, setElapsed] = useState(0);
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

const SIZE = moderateScale(isLargeScreen ? 36 : 56);
const WIDTH = moderateScale(isLargeScreen ? 3 : 5);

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
  seconds: { color: colors.deleteBtn, fontFamily: fonts.semibold, fontSize: moderateScale(isLargeScreen ? 10 : 16) },
});
