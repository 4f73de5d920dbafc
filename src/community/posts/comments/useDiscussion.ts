import { useLoad } from '@/core/api/useLoad';
import { pause } from '@/core/pause';
import type { Comment, PostAsIdentity, Reply } from '@/core/records/posts';
import { recordChanged } from '@/core/store/changeRecord';
import { showStored } from '@/ui/showStored';
import { useAdmission } from '../notices/useAdmission';
import { type CommentRequest, createComment, getCommentsByActivityId } from './api';

export type DiscussionOptions = {
  /** The post or forum. */
  entity: { id: string; entityType: 'POST' | 'FORUM'; commentAllolwed?: boolean; commentCount?: number };
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  /** The one chosen. */
  identity: PostAsIdentity | undefined;
  /** False where only an institute's own people may take part. */
  canReact?: boolean;
  /** Waits for the backend's word on whether the user may write, and throws when there is none. */
  mayPost: () => Promise<boolean>;
  /** Tells somebody who may not. */
  onRestricted: () => void;
  /** Closes the sheet that the comments are in, before somebody is told. */
  onClose?: () => void;
};

/** What a list that was read for another account still tells. */
const withoutOwn = <Entry extends Reply>(entry: Entry): Entry => ({
  ...entry,
  liked: false,
  likeEvent: '',
  edit: false,
});
const asStranger = (comment: Comment) => ({ ...withoutOwn(comment), replies: comment.replies.map(withoutOwn) });

export type Discussion = ReturnType<typeof useDiscussion>;

/** The comments on a post or forum, and what may be done there. They are read again after each change. */
export function useDiscussion({
  entity,
  identities,
  identity,
  canReact,
  mayPost,
  onRestricted,
  onClose,
}: DiscussionOptions) {
  const userId = identity?.userId;
  const {
    data = [],
    outdated,
    failed,
    reloadFailed,
    reload,
  } = useLoad(['comments', entity.id, userId], () => getCommentsByActivityId({ activityId: entity.id, userId }), {
    keepLast: true,
  });
  const { mayReact, notice } = useAdmission(identities, canReact);

  /** The post is read again only at the next visit; until then it counts along. */
  const count = (difference: 1 | -1) => {
    const commentCount = (entity.commentCount ?? 0) + difference;
    recordChanged(entity.entityType === 'FORUM' ? 'forum' : 'post', entity.id, { commentCount });
  };

  return {
    entity,
    userId,
    comments: outdated ? data.map(asStranger) : data,
    /** Comments may be missing, as one that was just sent. */
    incomplete: failed || reloadFailed,
    reload,
    notice,
    /** Goes on if the user may take part here, else says why not. */
    takePart(action: (actor: PostAsIdentity) => void) {
      if (mayReact() && identity) action(identity);
    },
    /** Gives false when the user may not write for a time. */
    async send(comment: CommentRequest) {
      if (!(await mayPost())) return false;
      await createComment(comment);
      if (comment.commentType !== 'REPLY') count(1);
      showStored(reload);
      return true;
    },
    noteDeletion(id: string) {
      // Replies are not counted.
      if (data.some((comment) => comment.id === id)) count(-1);
      showStored(reload);
    },
    async tellRestriction() {
      onClose?.();
      await pause(1000);
      onRestricted();
    },
  };
}
