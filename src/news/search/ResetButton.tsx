/*
 * Draws a clear button that fades in and makes one full turn when it is mounted. One animated
 * value drives both effects; the press itself is left to the caller.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native';
import { colors, isLargeScreen, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

/** Empties the field; turns into view when there is something to empty. */
export function ResetButton({ onPress }: { onPress: () => void }) {
  // The ref keeps the same value across renders, so typing on doesn't restart the animation.
  const entrance = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    // Runs once per mount, over half a second. The native driver is used everywhere but on the
    // web, which has none.
    Animated.timing(entrance, {
      toValue: 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [entrance]);

  // Progress is linear: after 250 ms the value is 0.5, so the icon is half opaque and turned by
  // 180 degrees.
  const rotate = entrance.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Clear the text" onPress={onPress} style={styles.button}>
      <Animated.View style={{ opacity: entrance, transform: [{ rotate }] }}>
        <AppIcon name="Reset" size={moderateScale(isLargeScreen ? 12 : 18)} color={colors.primaryGrey} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', width: 44 },
});
