import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pause } from '@/core/pause';
import type { Reply } from '@/core/records/posts';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { DeleteCommentDialog } from './DeleteCommentDialog';
import { EditCommentDialog } from './EditCommentDialog';

type CommentMenuProps = { comment: Reply; onEdited: () => void; onDeleted: () => void };

/** What an author may do with a comment or reply. */
export function CommentMenu({ comment, onEdited, onDeleted }: CommentMenuProps) {
  const [dialog, setDialog] = useState<'edit' | 'delete'>();
  const close = () => setDialog(undefined);

  // The menu is gone before the dialog comes.
  const open = async (next: 'edit' | 'delete') => {
    await pause(500);
    setDialog(next);
  };

  return (
    <>
      <PopoverMenu
        label="Your comment"
        actions={[
          { label: 'Edit', icon: 'Edit', onPress: () => open('edit') },
          { label: 'Delete', icon: 'Delet_Stroke', onPress: () => open('delete') },
        ]}
        trigger={({ ref, open, expanded }) => (
          <Touchable
            ref={ref}
            accessibilityLabel="Edit or delete"
            aria-expanded={expanded}
            hitSlop={8}
            onPress={open}
            style={styles.trigger}
          >
            <AppIcon name="Ellipsis-Vertical" size={moderateScale(isTablet ? 10 : 15)} color={colors.dimGray} />
          </Touchable>
        )}
      />
      <EditCommentDialog comment={comment} visible={dialog === 'edit'} onClose={close} onEdited={onEdited} />
      <DeleteCommentDialog commentId={comment.id} visible={dialog === 'delete'} onClose={close} onDeleted={onDeleted} />
    </>
  );
}

const styles = StyleSheet.create({
  trigger: { padding: 8, transform: [{ rotate: '90deg' }] },
});
