import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
import type { Reactable, Reaction } from '@/core/records/posts';
import { getLikeActivityById } from './api';

const reactionKey = (entityId: string, userId: string | undefined) => ['reaction', entityId, userId];

/** Once the backend has taken it: what was asked for before does not know of it yet. */
export async function keepReaction(entityId: string, userId: string, reaction: Reaction) {
  const queryKey = reactionKey(entityId, userId);
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, reaction);
}

/**
 * A record that was read for one account, as another one sees it: with its own reaction, and none until that is known.
 * For the same account nothing has to be asked.
 */
export function useRecordFor(record: Reactable, readerId: string | undefined, userId: string | undefined): Reactable {
  const isOther = userId !== undefined && userId !== readerId;
  const { data } = useLoad(
    reactionKey(record.id, userId),
    () => getLikeActivityById({ activityId: record.id, userId }),
    {
      enabled: isOther,
    },
  );
  return isOther ? { ...record, liked: data?.liked, likeEvent: data?.likeEvent } : record;
}
