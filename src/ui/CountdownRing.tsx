import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors, fonts, isLargeScreen, moderateScale } from '@/core/theme';
import { ringColor } from './ringColor';

type CountdownRingProps = {
  /** The moment at which the time is up, in epoch milliseconds: a phone that slept meanwhile shows the right rest. */
  end: number;
  /** All the time there was, which fills the ring. */
  seconds: number;
  /** Called once, when the time is up. */
  onEnd: () => void;
};

export function CountdownRing({ end, seconds, onEnd }: CountdownRingProps) {
  const [now, setNow] = useState(Date.now);
  const remaining = Math.max(0, end - now) / 1000;
  const isOver = remaining === 0;
  const latest = useRef(onEnd);
  latest.current = onEnd;

  useEffect(() => {
    if (isOver) return latest.current();
    const timer = setInterval(() => setNow(Date.now()), 250);
    return () => clearInterval(timer);
  }, [isOver]);

  const left = Math.ceil(remaining);
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: WIDTH, fill: 'none' };
  return (
    <View accessible accessibilityRole="timer" accessibilityLabel={`${left} seconds left`} style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={styles.drawing}>
        <Circle {...circle} stroke={colors.lightGray} />
        <Circle
          {...circle}
          stroke={ringColor(remaining)}
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={LENGTH * (1 - Math.min(1, remaining / seconds))}
        />
      </Svg>
      <Text allowFontScaling={false} style={styles.seconds}>
        {left}
      </Text>
    </View>
  );
}

const SIZE = moderateScale(isLargeScreen ? 36 : 56);
const WIDTH = moderateScale(isLargeScreen ? 3 : 5);
const RADIUS = (SIZE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const styles = StyleSheet.create({
  ring: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
  // Begins at the top.
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  seconds: { color: colors.deleteBtn, fontFamily: fonts.semibold, fontSize: moderateScale(isLargeScreen ? 10 : 16) },
});
