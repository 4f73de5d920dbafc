import { createContext, type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCovered } from './useIsNewest';

/** The dialogs that are open, by the ids of their owners; the newest comes last. */
type Layers = ReadonlyMap<string, ReactNode>;

export const LayersContext = createContext<Dispatch<SetStateAction<Layers>> | undefined>(undefined);

/** Stands once around the navigation: a phone draws every dialog here, above it, and not where the dialog was written. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layers>(new Map());

  return (
    <LayersContext value={setLayers}>
      {/* Never left out of the phone's views: hidden or not, it would else take the whole app out of the window and back. */}
      <View collapsable={false} aria-hidden={useIsCovered()} style={styles.app}>
        {children}
      </View>
      {[...layers.values()]}
    </LayersContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
