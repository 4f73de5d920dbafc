import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { deleteReasonOptions } from '@/core/constants';
import { colors, fonts, size } from '@/core/theme';
import { DialogText } from '@/ui/DialogText';
import { FormDialog } from '@/ui/form/FormDialog';
import { RadioChoice } from '@/ui/form/RadioChoice';
import { TextField } from '@/ui/form/TextField';
import type { DeleteReason } from './api';
import { DeletionNote } from './DeletionNote';
import { isComplete } from './rules';

type DeleteAccountModalProps = {
  visible: boolean;
  onCancel: () => void;
  /** `text` is empty unless the reason is "OTHER". */
  onProceed: (reason: DeleteReason, text: string) => void;
};

const LONGEST = 80;

/** Asks why somebody wants to leave; empty at each opening. */
export function DeleteAccountModal({ visible, onCancel, onProceed }: DeleteAccountModalProps) {
  const [reason, setReason] = useState<DeleteReason>();
  const [text, setText] = useState('');

  const choose = (value?: DeleteReason) => {
    setReason(value);
    setText('');
  };
  const cancel = () => {
    choose();
    onCancel();
  };
  const proceed = () => {
    if (!reason) return;
    onProceed(reason, text);
    choose();
  };

  return (
    <FormDialog
      visible={visible}
      title="We’re sorry to see you go."
      submitLabel="Proceed"
      onSubmit={proceed}
      disabled={!isComplete(reason, text)}
      onCancel={cancel}
      onDismiss={cancel}
    >
      <DialogText>Please help us understand why you're leaving by selecting a reason below:</DialogText>
      <View role="radiogroup" aria-label="Reason" style={styles.reasons}>
        {deleteReasonOptions.map(({ value, label }) => (
          <RadioChoice key={value} label={label} chosen={value === reason} onChoose={() => choose(value)} />
        ))}
      </View>
      {reason === 'OTHER' && (
        <View style={styles.words}>
          <TextField
            multiline
            maxLength={LONGEST}
            placeholder="Write your reason"
            value={text}
            onChangeText={(typed) => (typed === '' || typed.trim() !== '') && setText(typed)}
            onSubmitEditing={undefined}
          />
          <Text style={styles.count}>{`${text.length}/${LONGEST}`}</Text>
        </View>
      )}
      <DeletionNote />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  reasons: { width: '100%' },
  words: { gap: 4, width: '100%' },
  count: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'right' },
});
