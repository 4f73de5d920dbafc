import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PortalProvider } from 'react-native-teleport';
import { GroundContext } from './ground';
import { useIsCovered } from './useIsNewest';

/** Stands once around the navigation: a phone draws every dialog above what is in here. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const ground = useRef<View>(null);

  return (
    <PortalProvider>
      {/* Never left out of the phone's views: hidden or not, it would else take the whole app out of the window and back. */}
      <View ref={ground} collapsable={false} aria-hidden={useIsCovered()} style={styles.ground}>
        <GroundContext value={ground}>{children}</GroundContext>
      </View>
    </PortalProvider>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1 } });
