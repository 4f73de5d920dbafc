import { useState } from 'react';
import type { Post } from '@/core/store/posts';
import { LikeModal } from '../reactions/LikeModal';
import type { ReactionControl } from '../reactions/useReaction';
import { CountRow } from './CountRow';

type PostCountsProps = {
  post: Post;
  reaction: ReactionControl;
  /** Who asks for the list of reactions. */
  userId: string | undefined;
  /** Without it the number of comments is no button. */
  onShowComments?: () => void;
};

/** How many have reacted and commented, and who has reacted. */
export function PostCounts({ post, reaction, userId, onShowComments }: PostCountsProps) {
  const [listed, setListed] = useState(false);

  return (
    <>
      <CountRow
        likesCount={reaction.likesCount}
        likeEvent={reaction.likeEvent}
        commentCount={post.commentCount}
        onShowReactions={() => setListed(true)}
        onShowComments={onShowComments}
      />
      <LikeModal visible={listed} onClose={() => setListed(false)} entityId={post.id} userId={userId} />
    </>
  );
}
