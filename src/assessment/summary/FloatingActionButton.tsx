import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { AddButton } from '@/ui/AddButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { useMotionAllowed } from '@/ui/useMotionAllowed';

type FloatingActionButtonProps = { actions?: { label?: string; onPress?: () => void }[] };

/** How far each action stands above the one before. */
const STEP = moderateScale(60);

/** A "+" that unfolds into actions; the first stands nearest to it. Lies over the whole screen. */
export function FloatingActionButton({ actions = [] }: FloatingActionButtonProps) {
  const progress = useRef(new Animated.Value(0)).current;
  const [open, setOpen] = useState(false);
  const motionAllowed = useMotionAllowed();

  const toggle = () => {
    setOpen(!open);
    Animated.timing(progress, {
      toValue: open ? 0 : 1,
      duration: motionAllowed ? 200 : 0,
      easing: Easing.out(Easing.circle),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  };
  const close = useEffectEvent(toggle);
  useFocusEffect(useCallback(() => (open ? handleBackKey(() => close()) : undefined), [open]));

  return (
    <View style={styles.screen}>
      {open && (
        <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(progress, 0.4) }]}>
          <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={toggle} style={styles.cover} />
        </Animated.View>
      )}
      {/* Before its actions, as the keyboard reaches them. */}
      <AddButton label={open ? 'Close' : 'Create'} expanded={open} onPress={toggle} />
      {actions.map(({ label, onPress }, place) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: an action may have no label, and stays where it is
          key={place}
          aria-hidden={!open}
          style={[
            styles.action,
            !open && styles.closed,
            {
              opacity: progress,
              transform: [{ translateY: Animated.multiply(progress, -(place + 1) * STEP) }, { scale: progress }],
            },
          ]}
        >
          <Touchable
            disabled={!open}
            onPress={() => {
              toggle();
              onPress?.();
            }}
            style={styles.pill}
          >
            <AppIcon name="Plus_Bold" size={moderateScale(isTablet ? 10 : 16)} color={colors.buttonColor} />
            {label && <Text style={styles.label}>{label}</Text>}
          </Touchable>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.primaryBlack },
  cover: { flex: 1 },
  action: { bottom: moderateScale(20), position: 'absolute', right: moderateScale(20), transformOrigin: 'right' },
  closed: { pointerEvents: 'none' },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 24,
    boxShadow: '0 2px 8px #00000033',
    flexDirection: 'row',
    gap: 10,
    minHeight: 46,
    paddingHorizontal: 16,
  },
  label: { color: colors.buttonColor, fontFamily: fonts.medium, fontSize: size.title },
});
