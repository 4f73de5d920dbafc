import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { MessageModal } from '@/ui/MessageModal';
import { CancelPostModal } from '../notices/CancelPostModal';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';
import type { EditorNotice } from './usePostForm';

type EditorNoticesProps = {
  notice: EditorNotice | undefined;
  /** Goes back to the editor. */
  onHide: () => void;
  onClose: () => void;
  onPosted: () => void;
  onView: (slug: string) => void;
};

/** What the editor asks and tells, one at a time. */
export function EditorNotices({ notice, onHide, onClose, onPosted, onView }: EditorNoticesProps) {
  switch (notice?.kind) {
    case 'error':
      return <MessageModal visible message={notice.message} onClose={onHide} />;
    case 'pending':
      return <MessageModal visible message={notice.message} onClose={onPosted} />;
    case 'restricted':
      return <PostingRestrictedModal isVisible onClose={onHide} />;
    case 'leaving':
      return <CancelPostModal visible onStay={onHide} onLeave={onClose} />;
    case 'created':
      return (
        <ConfirmationModal
          visible
          message="Your post has been created successfully!"
          noText="Later"
          onCancel={onPosted}
          yesText="View Post"
          onConfirm={() => onView(notice.slug)}
        />
      );
    default:
      return null;
  }
}
