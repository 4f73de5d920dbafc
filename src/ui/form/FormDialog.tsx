import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, normalize } from '@/core/theme';
import { DialogCard } from '../DialogCard';
import { DialogText } from '../DialogText';
import { Overlay } from '../Overlay';
import { RoundedButton } from '../RoundedButton';
import { SubmitContext } from './submit';

type FormDialogProps = {
  visible: boolean;
  /** Screen readers say it also where it is not drawn. */
  title: string;
  hideTitle?: boolean;
  children: ReactNode;
  submitLabel: string;
  onSubmit: () => void;
  busy?: boolean;
  disabled?: boolean;
  onCancel: () => void;
  cancelLabel?: string;
  /** Puts the two buttons beside each other. */
  inRow?: boolean;
  /** "Cancel" stands before the other. */
  cancelFirst?: boolean;
  /** The back key, where it closes the form. */
  onDismiss?: () => void;
};

/** A small form over the screen. */
export function FormDialog({
  visible,
  title,
  hideTitle = false,
  children,
  submitLabel,
  onSubmit,
  busy,
  disabled,
  onCancel,
  cancelLabel = 'Cancel',
  inRow = false,
  cancelFirst = false,
  onDismiss,
}: FormDialogProps) {
  /** Enter does what the button would do. */
  const submit = () => {
    if (!busy && !disabled) onSubmit();
  };

  const cancel = <RoundedButton label={cancelLabel} onPress={onCancel} outlined style={inRow && styles.half} />;

  return (
    <Overlay visible={visible} label={title} onDismiss={onDismiss} animation="slide">
      <DialogCard
        style={styles.card}
        buttons={
          <View style={[styles.buttons, inRow && styles.row]}>
            {cancelFirst && cancel}
            <RoundedButton
              label={submitLabel}
              onPress={onSubmit}
              busy={busy}
              disabled={disabled}
              style={inRow && styles.half}
            />
            {!cancelFirst && cancel}
          </View>
        }
      >
        {!hideTitle && <DialogText style={styles.title}>{title}</DialogText>}
        {/* A browser's password manager looks for the form. */}
        <View role="form" aria-label={title} style={styles.form}>
          <SubmitContext value={submit}>{children}</SubmitContext>
        </View>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: '90%', width: isTablet ? '50%' : '85%' },
  form: { alignItems: 'center', gap: moderateScale(10), width: '100%' },
  buttons: { gap: 12, width: '100%' },
  row: { flexDirection: 'row' },
  half: { flexBasis: 0 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: normalize(18), marginBottom: moderateScale(4) },
});
