import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { removeRecord } from '@/core/store/changeRecord';
import { colors } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { FormError } from '@/ui/form/FormField';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { useTask } from '@/ui/useTask';
import { deleteCommentPost } from './api';

type DeleteCommentDialogProps = {
  commentId: string;
  visible: boolean;
  onClose: () => void;
  onDeleted: () => void;
};

const QUESTION = 'Are you sure you want to delete this comment?';

export function DeleteCommentDialog({ commentId, visible, onClose, onDeleted }: DeleteCommentDialogProps) {
  const [problem, setProblem] = useState('');
  const { busy, run, drop } = useTask(setProblem, { failed: 'Your comment has not been deleted.' });

  const leave = () => {
    drop();
    setProblem('');
    onClose();
  };

  const confirmDelete = () =>
    run(async () => {
      await deleteCommentPost({ commentId });
      removeRecord('comment', commentId);
      onDeleted();
    });

  return (
    <Overlay visible={visible} label={QUESTION} onDismiss={leave} animation="slide">
      <DialogCard
        buttons={
          <>
            <RoundedButton label="Yes" busy={busy} onPress={confirmDelete} />
            <RoundedButton label="No" onPress={leave} style={styles.no} />
          </>
        }
      >
        <DialogText>{QUESTION}</DialogText>
        <FormError>{problem}</FormError>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  no: { backgroundColor: colors.dimGray },
});
