import { useState } from 'react';
import { LikeModal } from '../reactions/LikeModal';
import type { ReactionControl } from '../reactions/useReaction';
import { CountRow } from './CountRow';

type PostCountsProps = {
  /** The post or forum. */
  entity: { id: string; commentCount?: number };
  reaction: ReactionControl;
  /** Who asks for the list of reactions. */
  userId: string | undefined;
  /** Without it the number of comments is no button. */
  onShowComments?: () => void;
};

/** How many have reacted and commented, and who has reacted. */
export function PostCounts({ entity, reaction, userId, onShowComments }: PostCountsProps) {
  const [listed, setListed] = useState(false);

  return (
    <>
      <CountRow
        likesCount={reaction.likesCount}
        likeEvent={reaction.likeEvent}
        commentCount={entity.commentCount}
        onShowReactions={() => setListed(true)}
        onShowComments={onShowComments}
      />
      <LikeModal visible={listed} onClose={() => setListed(false)} entityId={entity.id} userId={userId} />
    </>
  );
}
