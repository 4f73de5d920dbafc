import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { appWindow } from '@/device/window';
import { Overlay } from './Overlay';
import { useBottomInset } from './useBottomInset';

type BottomSheetProps = {
  visible: boolean;
  /** What a screen reader calls it. */
  title: string;
  height: number;
  /** Dragged down, a press beside it, and the back key. */
  onClose: () => void;
  /** A press beside it is taken for a slip. */
  ignoresOutside?: boolean;
  /** Its own scrolling is for the content to decide. */
  children: ReactNode;
};

export function BottomSheet({ visible, title, onClose, ignoresOutside = false, ...sheet }: BottomSheetProps) {
  return (
    <Overlay
      visible={visible}
      label={title}
      onDismiss={onClose}
      onPressOutside={ignoresOutside ? undefined : onClose}
      animation="none"
      placement="bottom"
    >
      <Sheet {...sheet} onClose={onClose} />
    </Overlay>
  );
}

/** Dragged further than this, or let go in a quick move, it closes. */
const FAR = 100;
const FAST = 0.6;

function Sheet({ height, onClose, children }: Pick<BottomSheetProps, 'height' | 'onClose' | 'children'>) {
  const bottomInset = useBottomInset();
  const offset = useRef(new Animated.Value(appWindow.height)).current;
  const close = useRef(onClose);
  close.current = onClose;

  const { slideIn, drag } = useMemo(() => {
    const slideIn = () =>
      Animated.timing(offset, { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' }).start();
    const drag = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease(_, { dy, vy }) {
        if (dy > FAR || vy > FAST) close.current();
        // Its owner may ask first, and stay.
        slideIn();
      },
      onPanResponderTerminate: slideIn,
    });
    return { slideIn, drag };
  }, [offset]);

  useEffect(slideIn, [slideIn]);

  return (
    <Animated.View
      style={[
        styles.sheet,
        { height: height + bottomInset, paddingBottom: bottomInset, transform: [{ translateY: offset }] },
      ]}
    >
      <View {...drag.panHandlers} style={styles.grip}>
        <View style={styles.handle} />
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.primaryWhite,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    maxHeight: '90%',
    overflow: 'hidden',
  },
  grip: { alignItems: 'center', cursor: 'pointer', paddingVertical: 12 },
  handle: { backgroundColor: colors.primaryBlack, borderRadius: 2, height: 4, width: 40 },
});
