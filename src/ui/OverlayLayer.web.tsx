import { Modal } from 'react-native';
import type { OverlayLayerProps } from './OverlayLayer';

/** Keeps the keyboard's focus inside. */
export const OverlayLayer = ({ label, animation, newest, onDismiss, children }: OverlayLayerProps) => (
  <Modal
    transparent
    animationType={animation}
    onRequestClose={onDismiss}
    aria-label={label}
    // To a browser, a dialog beneath another is still a part of the page.
    aria-hidden={!newest}
  >
    {children}
  </Modal>
);
