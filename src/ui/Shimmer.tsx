import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

/** Placeholders that shimmer while what they stand for is loaded. */
export function Shimmer({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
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
    <Animated.View accessible accessibilityRole="progressbar" accessibilityLabel="Loading" style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
