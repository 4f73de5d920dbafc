import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Reply } from '@/core/records/posts';
import { changeRecord } from '@/core/store/changeRecord';
import { colors, moderateScale } from '@/core/theme';
import { TextField } from '@/ui/form/TextField';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { Overlay } from '@/ui/Overlay';
import { RoundAction } from '@/ui/RoundAction';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { editCommentPost } from './api';

/** As the field shows it. */
const withBlanks = (text: string) => text.replaceAll('&nbsp;', ' ');

type EditCommentDialogProps = {
  comment: Reply;
  visible: boolean;
  onClose: () => void;
  onEdited: () => void;
};

export function EditCommentDialog({
  comment: { id, userComment },
  visible,
  onClose,
  onEdited,
}: EditCommentDialogProps) {
  // Nothing until the user has typed. The back key keeps it for the next time, the close button does not.
  const [typed, setTyped] = useState<string>();
  const [problem, setProblem] = useExpiring('', 3000);
  const { busy, run, drop } = useTask(setProblem, { failed: 'Your comment has not been changed.' });
  const text = typed ?? userComment;

  // Put aside, it is the screen that would lose it.
  useUnsavedWork(withBlanks(text).trim() !== withBlanks(userComment).trim(), {
    onClose: () => leave(),
    isBackFree: visible,
  });

  const close = () => {
    drop();
    onClose();
  };
  const leave = () => {
    close();
    setTyped(undefined);
  };

  const save = () => {
    if (text.trim() === '') {
      setProblem('Please write comment to publish');
      return;
    }
    run(async () => {
      const send = () => editCommentPost({ commentId: id, description: text });
      if (await changeRecord('comment', id, { userComment: text }, send)) onEdited();
    }, leave);
  };

  return (
    <Overlay visible={visible} label="Edit comment" onDismiss={close} animation="slide">
      <View style={styles.card}>
        <View style={styles.field}>
          <TextField
            multiline
            autoFocus
            editable={!busy}
            accessibilityLabel="Comment"
            value={withBlanks(text)}
            onChangeText={(next) => setTyped(next.trimStart())}
            onBlur={() => setTyped(typed?.trim())}
            error={problem}
          />
        </View>
        <View style={styles.buttons}>
          <RoundAction glyph="Send-Message_fill" label="Save" busy={busy} onPress={save} />
          <RoundAction glyph="Close_Bold" label="Close" onPress={leave} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    flexDirection: 'row',
    gap: 12,
    padding: moderateScale(16),
    width: '80%',
  },
  field: { flex: 1 },
  buttons: { gap: 16, justifyContent: 'center' },
});
