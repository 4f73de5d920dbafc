import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Component,
  type ReactNode,
  Suspense,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';
import { appWindow } from '@/device/window';
import { LayersContext } from './OverlayHost';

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
 * Covers the whole app: the host above the navigation draws it. Not the toolkit's own modal: of two of those that close
 * together iOS closes one, and the other stays, unseen, and takes every touch.
 */
export function OverlayLayer(props: OverlayLayerProps) {
  const setLayers = useContext(LayersContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const id = useId();
  const [failure, setFailure] = useState<{ problem: unknown }>();

  // Each time that the owner is drawn, and before anything of it is seen.
  useLayoutEffect(() => {
    const layer = (
      <LayerBoundary key={id} onFailure={(problem) => setFailure({ problem })}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>
            <Layer {...props} />
          </NavigationRouteContext>
        </NavigationContext>
      </LayerBoundary>
    );
    setLayers?.((layers) => new Map(layers).set(id, layer));
  });
  useLayoutEffect(
    () => () =>
      setLayers?.((layers) => {
        const others = new Map(layers);
        others.delete(id);
        return others;
      }),
    [id, setLayers],
  );

  // For the boundary of the screen that the dialog belongs to.
  if (failure) throw failure.problem;
  if (setLayers) return null;
  // A part that is drawn alone has no host. In a view of its own, the layer does not hide what stands beside it.
  return (
    <View>
      <Layer {...props} />
    </View>
  );
}

type LayerBoundaryProps = { onFailure: (problem: unknown) => void; children: ReactNode };

/** What goes wrong in a dialog, or comes late, is not for the host and the whole app around it. */
class LayerBoundary extends Component<LayerBoundaryProps> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(problem: unknown) {
    this.props.onFailure(problem);
  }

  render = () => !this.state.failed && <Suspense>{this.props.children}</Suspense>;
}

function Layer({ animation, newest, children }: OverlayLayerProps) {
  const layer = useRef<View>(null);
  const shown = useRef(new Animated.Value(animation === 'none' ? 1 : 0)).current;

  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start(() => {
      // Before it is on show, an iPhone's screen reader does not find it.
      if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
    });
  }, [shown]);

  return (
    <Animated.View
      ref={layer}
      // For iOS; the other keeps Android's screen reader out of an older dialog.
      accessibilityViewIsModal={newest}
      importantForAccessibility={Platform.OS === 'ios' || newest ? 'auto' : 'no-hide-descendants'}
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
  );
}
