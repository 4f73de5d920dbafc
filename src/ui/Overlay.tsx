import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { dropRepeatedClick } from '@/device/dropClick';
import { rememberFocus } from '@/device/focus';
import { holdHistory } from '@/device/history';
import { SubmitContext } from './form/submit';
import { OverlayLayer } from './OverlayLayer';
import { useBottomInset } from './useBottomInset';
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

/** Stands under every dialog: covers the whole app, ends above the keyboard, and keeps the keyboard's focus inside. */
export const Overlay = ({ visible, ...dialog }: OverlayProps) =>
  // A closed one is not there at all: the one that opens last then comes last, and lies on top.
  visible && <OpenOverlay {...dialog} />;

function OpenOverlay({
  label,
  onDismiss,
  onPressOutside,
  animation = 'fade',
  backdrop = '#00000080',
  placement = 'center',
  children,
}: Omit<OverlayProps, 'visible'>) {
  const newest = useIsNewest();
  const bottomInset = useBottomInset();

  useEffect(() => {
    dropRepeatedClick();
    return dropRepeatedClick;
  }, []);

  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => (newest ? holdHistory(() => dismiss()) : undefined), [newest]);

  // Taken before the dialog is drawn, since its first field may take the focus at once.
  const [returnFocus] = useState(rememberFocus);
  useEffect(() => returnFocus, [returnFocus]);

  return (
    <OverlayLayer label={label} animation={animation} newest={newest} onDismiss={onDismiss}>
      <View style={[styles.backdrop, { backgroundColor: backdrop }]}>
        {onPressOutside && (
          <Pressable accessible={false} tabIndex={-1} onPress={onPressOutside} style={styles.outside} />
        )}
        <KeyboardAvoidingView
          behavior="padding"
          enabled={newest}
          // The room that a sheet leaves for the system's bar may lie under the keyboard.
          keyboardVerticalOffset={placement === 'bottom' ? -bottomInset : 0}
          style={[styles.place, styles[placement]]}
        >
          {/* Enter in here does not send a form beneath. */}
          <SubmitContext value={undefined}>{children}</SubmitContext>
        </KeyboardAvoidingView>
      </View>
    </OverlayLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  place: { flex: 1, pointerEvents: 'box-none' },
  // A browser puts the focus here until the Tab key is pressed, and would draw a frame around the page.
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
