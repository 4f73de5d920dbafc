import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

const CARDS = ['1', '2', '3', '4', '5'];

/** Five copies of a placeholder card that shimmer in place of a list while it loads. */
export function SkeletonList({ card }: { card: ReactNode }) {
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      });
    const shimmer = Animated.loop(Animated.sequence([fadeTo(0.4), fadeTo(1)]));
    shimmer.start();
    return shimmer.stop;
  }, [opacity]);

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[styles.list, { opacity }]}
    >
      {CARDS.map((key) => (
        <View key={key}>{card}</View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 20, overflow: 'hidden' },
});
