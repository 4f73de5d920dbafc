import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
import type { Post, Reaction } from '@/core/store/posts';
import { getLikeActivityById } from '../api';

const reactionKey = (entityId: string, userId: string | undefined) => ['reaction', entityId, userId];

/** Once the backend has taken it: what was asked for before does not know of it yet. */
export async function keepReaction(entityId: string, userId: string, reaction: Reaction) {
  const queryKey = reactionKey(entityId, userId);
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, reaction);
}

/**
 * A post that was read for one account, as another one sees it: with its own reaction, and none until that is known.
 * For the same account nothing has to be asked.
 */
export function useReadFor(post: Post, readerId: string | undefined, userId: string | undefined): Post {
  const isOther = userId !== undefined && userId !== readerId;
  const { data } = useLoad(reactionKey(post.id, userId), () => getLikeActivityById({ activityId: post.id, userId }), {
    enabled: isOther,
  });
  return isOther ? { ...post, liked: data?.liked, likeEvent: data?.likeEvent } : post;
}
