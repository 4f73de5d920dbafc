import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { MessageModal } from '@/ui/MessageModal';
import { CancelPostModal } from '../notices/CancelPostModal';
import { PostingRestrictedModal } from '../notices/PostingRestrictedModal';
import { EditPostDialog } from './EditPostDialog';
import { questions } from './questions';
import { ReportDialog } from './ReportDialog';
import type { PostDialogs } from './usePostActions';

/** The dialogs of `usePostActions`. */
export function PostActionDialogs({ dialog, post, edition, place, mayPost, reporterId, ...on }: PostDialogs) {
  if (!post) return null;
  const answer = typeof dialog === 'object' ? dialog : undefined;
  const question = dialog === 'remove' || dialog === 'accept' || dialog === 'decline' ? dialog : undefined;

  return (
    <>
      {edition > 0 && (
        <EditPostDialog
          key={edition}
          visible={dialog === 'edit'}
          post={post}
          place={place}
          mayPost={mayPost}
          onLeave={on.leaveEdit}
          onEdited={(reviewed) => on.finishEdit(post, reviewed)}
          onRestricted={on.showRestricted}
        />
      )}
      <ReportDialog
        visible={dialog === 'report'}
        entity={{ entityId: post.id, entityType: 'POST' }}
        reporterId={reporterId}
        onAnswered={on.showAnswer}
        onClose={on.close}
      />
      <CancelPostModal visible={dialog === 'leave'} onStay={on.returnToEdit} onLeave={on.close} />
      {question && (
        <ConfirmationModal
          visible
          message={questions[question].message}
          noText="Cancel"
          yesText={questions[question].yesText}
          onCancel={on.close}
          onConfirm={() => on.confirm(question, post)}
        />
      )}
      {answer && <MessageModal visible {...answer} onClose={on.close} />}
      <PostingRestrictedModal isVisible={dialog === 'restricted'} onClose={on.close} />
    </>
  );
}
