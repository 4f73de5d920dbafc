import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, View } from 'react-native';
import { dropRepeatedClick } from '@/device/dropClick';
import { rememberFocus } from '@/device/focus';
import { holdHistory } from '@/device/history';
import { SubmitContext } from './form/submit';
import { useIsNewest } from './useIsNewest';

type OverlayProps = {
  visible: boolean;
  /** What a screen reader calls the dialog. */
  label: string;
  /** The phone's back key; in a browser its back button, or Escape. Without it the overlay stays until its owner hides it. */
  onDismiss?: () => void;
  /** A press beside what it shows. */
  onPressOutside?: () => void;
  animation?: 'none' | 'fade' | 'slide';
  backdrop?: string;
  placement?: 'center' | 'bottom';
  children: ReactNode;
};

/** Tells the overlay around another whether that one is open. */
const OuterOverlay = createContext<((covered: boolean) => void) | undefined>(undefined);

/** Stands under every dialog: covers the whole app and keeps the keyboard's focus inside. */
export function Overlay({
  visible,
  label,
  onDismiss,
  onPressOutside,
  animation = 'fade',
  backdrop = '#00000080',
  placement = 'center',
  children,
}: OverlayProps) {
  const coverOuter = useContext(OuterOverlay);
  const nested = coverOuter !== undefined;
  const newest = useIsNewest(visible && !nested);
  // iOS refuses a second modal beside an open one, so an older one makes room until the newest has closed.
  const shown = visible && (Platform.OS !== 'ios' || nested || newest);

  const [covered, setCovered] = useState(false);
  useEffect(() => {
    if (!shown) return;
    coverOuter?.(true);
    dropRepeatedClick();
    return () => {
      coverOuter?.(false);
      dropRepeatedClick();
    };
  }, [shown, coverOuter]);

  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => (shown ? holdHistory(() => dismiss()) : undefined), [shown]);

  // Taken before the dialog is drawn, since its first field may take the focus at once.
  const returnFocus = useMemo(() => (shown ? rememberFocus() : undefined), [shown]);
  useEffect(() => returnFocus, [returnFocus]);

  return (
    <Modal
      transparent
      visible={shown}
      // Closes at once: a button that is fading away could be pressed a second time.
      animationType={shown ? animation : 'none'}
      onRequestClose={onDismiss}
      aria-label={label}
      // To a browser, a dialog beneath another is still a part of the page.
      aria-hidden={Platform.OS === 'web' && (covered || !(nested || newest))}
    >
      <OuterOverlay value={setCovered}>
        <View style={[styles.backdrop, styles[placement], { backgroundColor: backdrop }]}>
          {onPressOutside && (
            <Pressable accessible={false} tabIndex={-1} onPress={onPressOutside} style={styles.outside} />
          )}
          {/* Enter in here does not send a form beneath. */}
          <SubmitContext value={undefined}>{children}</SubmitContext>
        </View>
      </OuterOverlay>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  // A browser puts the focus here until the Tab key is pressed, and would draw a frame around the page.
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
