import { StyleSheet, View } from 'react-native';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { DocumentTitleField } from '../composer/DocumentTitleField';
import { PostTextField } from '../composer/PostTextField';
import { isDocument } from './editedPost';
import { type EditPostOptions, useEditPost } from './useEditPost';

type EditPostDialogProps = EditPostOptions & {
  visible: boolean;
  /** "Cancel" and the back key; `changed` when there is a text to lose. */
  onLeave: (changed: boolean) => void;
};

/** Changes the text of a post. Hidden, it keeps what was typed. */
export function EditPostDialog({ visible, onLeave, ...options }: EditPostDialogProps) {
  const { text, title, failure, busy, isChanged, update } = useEditPost(options);
  // What is on its way can no longer be given up.
  const leave = () => !busy && onLeave(isChanged);
  useUnsavedWork(visible && isChanged, { onClose: () => onLeave(false) });

  return (
    <FormDialog
      visible={visible}
      title="Edit post"
      hideTitle
      submitLabel="Update"
      onSubmit={update}
      busy={busy}
      onCancel={leave}
      onDismiss={leave}
      inRow
      cancelFirst
    >
      <View style={styles.text}>
        <PostTextField {...text} />
      </View>
      {isDocument(options.post) && <DocumentTitleField {...title} />}
      <FormError>{failure}</FormError>
    </FormDialog>
  );
}

const styles = StyleSheet.create({ text: { width: '100%' } });
