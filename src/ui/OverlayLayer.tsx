import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, type View } from 'react-native';
import { Portal } from 'react-native-teleport';
import { appWindow } from '@/device/window';

export type OverlayLayerProps = {
  /** What a browser's screen reader calls it. */
  label: string;
  animation: 'none' | 'fade' | 'slide';
  /** No other dialog lies above it. */
  newest: boolean;
  /** Escape in a browser. */
  onDismiss?: () => void;
  children: ReactNode;
};

/**
 * Covers the whole app. A plain view, not the toolkit's own modal: of two of those that close together iOS closes one,
 * and the other stays, unseen, and takes every touch.
 */
export function OverlayLayer({ animation, newest, children }: OverlayLayerProps) {
  const layer = useRef<View>(null);
  const shown = useRef(new Animated.Value(animation === 'none' ? 1 : 0)).current;

  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start();
    if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
  }, [shown]);

  return (
    // The name of the host that PortalProvider brings.
    <Portal hostName="root">
      <Animated.View
        ref={layer}
        // For iOS; the other keeps Android's screen reader out of an older dialog.
        accessibilityViewIsModal={newest}
        importantForAccessibility={Platform.OS === 'ios' || newest ? 'auto' : 'no-hide-descendants'}
        // A press in here is not for what the dialog was written in.
        onStartShouldSetResponder={() => true}
        style={[
          StyleSheet.absoluteFill,
          animation === 'fade' && { opacity: shown },
          animation === 'slide' && {
            transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [appWindow.height, 0] }) }],
          },
        ]}
      >
        {children}
      </Animated.View>
    </Portal>
  );
}
