import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PostAsIdentity } from '@/core/records/posts';
import { colors } from '@/core/theme';
import { fieldBox } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { RoundAction } from '@/ui/RoundAction';
import { useTask } from '@/ui/useTask';
import type { CommentRequest } from './api';
import type { Discussion } from './useDiscussion';
import { useMessage } from './useMessage';

type MessageInputProps = {
  discussion: Discussion;
  /** What is being written is kept under this name. */
  draft: string;
  placeholder: string;
  /** What the message answers. */
  about: (actor: PostAsIdentity) => Omit<CommentRequest, 'userId' | 'userComment'>;
  /** Keeps the blanks around the text. */
  verbatim?: boolean;
  /** Of the button. */
  diameter?: number;
};

/** Writes a comment or a reply. The text stays until the backend has taken it. */
export function MessageInput({ discussion, draft, placeholder, about, verbatim = false, diameter }: MessageInputProps) {
  const message = useMessage(draft);
  const { text, write, sending } = message;
  const [problem, setProblem] = useState('');
  const { run } = useTask(setProblem, { failed: 'Your comment has not been sent.' });
  const empty = text.trim() === '';

  const send = () =>
    discussion.takePart((actor) => {
      setProblem('');
      run(
        () => message.send((userComment) => discussion.send({ ...about(actor), userId: actor.userId, userComment })),
        (taken) => (taken ? undefined : discussion.tellRestriction()),
      );
    });

  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextField
          placeholder={placeholder}
          value={text}
          onChangeText={(next) => write(verbatim ? next : next.trimStart())}
          onBlur={() => !verbatim && write(text.trim())}
          onSubmitEditing={() => !empty && !sending && send()}
          returnKeyType="send"
          error={problem}
        />
      </View>
      <View style={styles.button}>
        <RoundAction
          glyph="Send-Message_fill"
          label="Send"
          diameter={diameter}
          disabled={empty}
          disabledColor={colors.dimGray}
          busy={sending}
          onPress={send}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  // As high as the field, under which a message may stand.
  button: { height: fieldBox.minHeight, justifyContent: 'center' },
});
