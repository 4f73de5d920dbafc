import { ask, askForAny } from '@/core/api/ask';
import { contentOf, readPlainList, readRecord, withPlainFields } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { UserKind } from '@/core/constants';
import type { Reaction, ReactionKind } from '@/core/records/posts';
import type { ReactionTab } from './reactionKinds';

/** The entity is a post, forum, comment or reply. */
type ReactionRequest = { userId: string; entityId: string; liked: boolean; likeEvent: ReactionKind };

export const createLike = ask((body: ReactionRequest) => ({
  method: 'POST',
  url: Apis.CreateLike,
  success: '202 ACCEPTED',
  body,
  credentials: true,
}));

/** How an account has reacted. */
export const getLikeActivityById = ask(
  (request: { activityId: string; userId: string | undefined }) => ({
    url: Apis.CheckLikeActivity(request),
    credentials: true,
  }),
  (contents): Reaction => {
    const { liked = false, likeEvent = '' } = readRecord<Reaction>(contents) ?? {};
    return { liked, likeEvent };
  },
);

type ReactingUser = { userId: string; username?: string; userType?: UserKind; profileImage?: string };

export const getLikeUserList = askForAny(
  (request: { postId: string; userId: string | undefined; type: ReactionTab }) => ({
    url: Apis.GetLikeList({ ...request, page: 0, size: 12 }),
    credentials: true,
  }),
  (contents) => readPlainList<ReactingUser>(contentOf(contents), ({ userId }) => userId),
);

/** How many have reacted in each way, by the kind in small letters, and under "all". */
export type ReactionCounts = Partial<Record<Lowercase<ReactionTab>, number>>;

export const getLikeEventListCount = ask(
  (postId: string) => ({ url: Apis.GetLikeEventCount({ postId }), credentials: true }),
  (contents): ReactionCounts => withPlainFields(readRecord<ReactionCounts>(contents) ?? {}),
);
