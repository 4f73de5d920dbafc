import { ActivityIndicator } from 'react-native';
import { colors } from '@/core/theme';
import { Overlay } from './Overlay';

/** Blocks the app while a request runs; only its owner can hide it. */
export function OverlayLoader({ visible }: { visible: boolean }) {
  return (
    <Overlay visible={visible} label="Loading" animation="none" backdrop="#0000004D">
      <ActivityIndicator
        size="large"
        color={colors.OldPink}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Loading"
        tabIndex={0}
      />
    </Overlay>
  );
}
