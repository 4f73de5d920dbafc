import { useLoad } from '@/core/api/useLoad';
import { readerId, type Session } from '@/core/session';
import { moderatedInstituteId } from '@/core/session/communityIds';
import { getPendingApprovalCount, getPendingApprovalList } from '../api';
import { type MediaTab, mediaTabs } from './mediaTabs';

/** The posts of one kind that wait for the user's approval, and how many of all kinds do. */
export function usePendingPosts(session: Session | undefined, tab: MediaTab) {
  const moderator = {
    instituteId: session && moderatedInstituteId(session),
    postRequestingUserId: readerId(session?.user ?? null),
  };
  const enabled = moderator.instituteId !== undefined;
  const request = { ...moderator, newsFeedType: mediaTabs[tab], page: 0, size: 100 };

  const count = useLoad(['pending posts counted', moderator], () => getPendingApprovalCount(moderator), { enabled });
  const { data, loading, failed, reload } = useLoad(['pending posts', request], () => getPendingApprovalList(request), {
    enabled,
  });

  return { count: count.data ?? 0, posts: data ?? [], loading: loading || !session, failed, reload };
}
