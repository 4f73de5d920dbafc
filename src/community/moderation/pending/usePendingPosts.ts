import { useLoad } from '@/core/api/useLoad';
import { readerId, type Session } from '@/core/session';
import { moderatedInstituteId } from '@/core/session/communityIds';
import { type MediaKind, mediaKinds } from '../../posts/mediaKinds';
import { getPendingApprovalCount, getPendingApprovalList } from '../api';

/** The posts of one kind that wait for the user's approval, and how many of all kinds do. */
export function usePendingPosts(session: Session | undefined, kind: MediaKind) {
  const moderator = {
    instituteId: session && moderatedInstituteId(session),
    postRequestingUserId: readerId(session?.user ?? null),
  };
  const enabled = moderator.instituteId !== undefined;
  const request = { ...moderator, newsFeedType: mediaKinds[kind].newsFeedType, page: 0, size: 100 };

  const count = useLoad(['posts to approve counted', moderator], () => getPendingApprovalCount(moderator), { enabled });
  const { data, loading, failed, reloadFailed, reload } = useLoad(
    ['posts to approve', request],
    () => getPendingApprovalList(request),
    { enabled },
  );

  return {
    count: count.data ?? 0,
    posts: data ?? [],
    loading: loading || !session,
    /** Posts may be missing, or have been decided on meanwhile. */
    incomplete: failed || reloadFailed,
    reload() {
      count.reload();
      reload();
    },
  };
}
