import { describeFailure } from '@/core/api/describeFailure';
import type { RecordKind } from '@/core/api/recordChanges';
import type { Reactable, Reaction, ReactionKind } from '@/core/records/posts';
import { changeRecord } from '@/core/store/changeRecord';
import { showAlert } from '@/ui/alert';
import { createLike } from './api';
import { keepReaction } from './useRecordFor';

type ReactionOptions = {
  kind: Exclude<RecordKind, 'article'>;
  /** As it was read for `userId`. */
  record: Reactable;
  /** As whom the user reacts. */
  userId: string | undefined;
};

/**
 * The reaction to a post, comment or reply. A change shows at once wherever the record is; it is taken back, and the
 * user told, when it fails.
 */
export function useReaction({ kind, record, userId }: ReactionOptions) {
  const { id, likesCount = 0, changedReactions } = record;
  const { liked = false, likeEvent = '' } = changedReactions?.[userId ?? ''] ?? record;

  /** True once the backend has taken it. */
  const change = async (next: Reaction, failure: string) => {
    if (userId === undefined) return false;
    const difference = Number(next.liked) - Number(liked);
    const fields = {
      likesCount: Math.max(0, likesCount + difference),
      changedReactions: { ...changedReactions, [userId]: next },
    };
    // Whatever the reaction was, the backend is told "LOVE" when it is taken back.
    const send = async () => {
      await createLike({ userId, entityId: id, liked: next.liked, likeEvent: next.likeEvent || 'LOVE' });
      await keepReaction(id, userId, next);
    };
    try {
      return await changeRecord(kind, id, fields, send, `reaction of ${userId}`);
    } catch (problem) {
      console.warn('Reaction not taken:', describeFailure(problem));
      showAlert('Error', failure);
      return false;
    }
  };

  return {
    liked,
    likeEvent,
    likesCount,
    react: (kind: ReactionKind) => change({ liked: true, likeEvent: kind }, 'Failed to like the post.'),
    takeBack: () => change({ liked: false, likeEvent: '' }, 'Failed to take your reaction back.'),
  };
}

export type ReactionControl = ReturnType<typeof useReaction>;
