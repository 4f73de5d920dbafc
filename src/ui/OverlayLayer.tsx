import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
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

const DRIFT_CHECK = 300;

/**
 * How far below its true place the toolkit takes the layer to be, which makes buttons give up a press as the finger
 * moves. That place is counted from where the dialog was written, and put right only when the portal is laid out, not
 * when the page around it moves. Laying the portal out by this value puts it right, and moves nothing that is seen.
 */
function useDrift(layer: RefObject<View | null>) {
  const [drift, setDrift] = useState(0);

  useEffect(() => {
    const timer = setInterval(
      () => layer.current?.measure((_x, _y, _width, _height, _pageX, pageY) => setDrift(Math.round(pageY))),
      DRIFT_CHECK,
    );
    return () => clearInterval(timer);
  }, [layer]);

  return drift;
}

/**
 * Covers the whole app. A plain view, not the toolkit's own modal: of two of those that close together iOS closes one,
 * and the other stays, unseen, and takes every touch.
 */
export function OverlayLayer({ animation, newest, children }: OverlayLayerProps) {
  const layer = useRef<View>(null);
  const shown = useRef(new Animated.Value(animation === 'none' ? 1 : 0)).current;

  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start(() => {
      // Before it is on show, an iPhone's screen reader does not find it.
      if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
    });
  }, [shown]);

  return (
    // The name of the host that PortalProvider brings.
    <Portal hostName="root" style={{ top: useDrift(layer) }}>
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
