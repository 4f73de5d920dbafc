import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type View } from 'react-native';
import { colors, fonts, isTablet, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';

const TEXT = 'Admin, faculty, candidate & individual';

/** Tells who signs in under "Others". A press anywhere closes it. */
export function OthersHint() {
  const trigger = useRef<View>(null);
  const [top, setTop] = useState<number>();
  const close = () => setTop(undefined);

  return (
    <>
      <Pressable
        ref={trigger}
        accessibilityRole="button"
        accessibilityLabel="Who are the others?"
        onPress={() => trigger.current?.measureInWindow((_x, y, _width, height) => setTop(y + height - 4))}
        style={styles.trigger}
      >
        <AppIcon name="Tool-Tip_Stroke" size={isTablet ? 10 : 14} />
      </Pressable>
      <Overlay visible={top !== undefined} label={TEXT} onDismiss={close} backdrop="transparent">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
        <Text style={[styles.text, { top }]}>{TEXT}</Text>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  trigger: { bottom: -6, padding: 10, position: 'absolute', right: -14 },
  text: {
    backgroundColor: colors.Highlight,
    borderRadius: 10,
    // White would be hard to read on this colour.
    color: colors.darkBlue,
    fontFamily: fonts.semibold,
    fontSize: size.description,
    padding: 10,
    pointerEvents: 'none',
    position: 'absolute',
    right: 24,
  },
});
