import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from 'react-native';

const SIZE = 200;
const DURATION = 1500;

const topHalf = require('../../assets/images/splash-mark-top.png');
const bottomHalf = require('../../assets/images/splash-mark-bottom.png');

const SPARKS = [
  { x: -88, y: 48, size: 12, colour: '#F93568' },
  { x: -84, y: 18, size: 8, colour: '#41D4CE' },
  { x: 88, y: -48, size: 12, colour: '#F93568' },
  { x: 84, y: -18, size: 8, colour: '#045BAA' },
];

const GAP_SLOPE = -0.6;

const FRAMES = 30;
const glideTimes = Array.from({ length: FRAMES + 1 }, (_, frame) => frame / FRAMES);
const REACH = 28;
const OPENED = 0.3;
const CLOSED = 0.75;
const part = Easing.inOut(Easing.quad);
const settle = Easing.out(Easing.back(1.4));
const glide = glideTimes.map((time) =>
  time < OPENED ? REACH * part(time / OPENED) : REACH * (1 - settle(Math.min(1, (time - OPENED) / (CLOSED - OPENED)))),
);

function flight(distance: number) {
  return {
    inputRange: [0, 0.5, 0.65, 0.8, 1],
    outputRange: [distance * 0.3, distance * 0.3, distance * 0.8, distance * 0.97, distance],
  };
}

// Starts and ends on the whole mark, so it takes over from the native splash screen without a jump.
export function SplashAnimation() {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    let mounted = true;
    const play = (reduceMotion: boolean) => {
      if (!mounted || reduceMotion) return;
      Animated.timing(progress, {
        toValue: 1,
        duration: DURATION,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    };
    AccessibilityInfo.isReduceMotionEnabled().then(play, () => play(false));
    return () => {
      mounted = false;
      progress.stopAnimation();
    };
  }, [progress]);

  const slide = (direction: 1 | -1) => {
    const steps = glide.map((distance) => distance * direction);
    return {
      transform: [
        { translateX: progress.interpolate({ inputRange: glideTimes, outputRange: steps }) },
        {
          translateY: progress.interpolate({
            inputRange: glideTimes,
            outputRange: steps.map((distance) => distance * GAP_SLOPE),
          }),
        },
      ],
    };
  };

  return (
    <View style={styles.box} accessible accessibilityRole="image" accessibilityLabel="zentrovia">
      {SPARKS.map(({ x, y, size, colour }) => (
        <Animated.View
          key={`${x}`}
          style={[
            styles.spark,
            {
              width: size,
              height: size,
              borderRadius: size / 2,
              marginLeft: -size / 2,
              marginTop: -size / 2,
              backgroundColor: colour,
              opacity: progress.interpolate({
                inputRange: [0, 0.5, 0.55, 0.8, 0.98, 1],
                outputRange: [0, 0, 1, 1, 0, 0],
              }),
              transform: [
                { translateX: progress.interpolate(flight(x)) },
                { translateY: progress.interpolate(flight(y)) },
              ],
            },
          ]}
        />
      ))}
      <Animated.Image source={topHalf} fadeDuration={0} style={[styles.half, slide(1)]} />
      <Animated.Image source={bottomHalf} fadeDuration={0} style={[styles.half, slide(-1)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  half: { position: 'absolute', width: SIZE, height: SIZE },
  spark: { position: 'absolute', left: SIZE / 2, top: SIZE / 2 },
});
