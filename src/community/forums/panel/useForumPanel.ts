import { retryMissing } from '@/core/api/retryMissing';
import { useLoad } from '@/core/api/useLoad';
import type { Forum } from '@/core/records/forums';
import { readerId } from '@/core/session';
import { forumInstituteId, viewerId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { fetchCommunityFeedsData } from '../../posts/api';
import { fetchForumRelatedPost } from '../api';
import { useTopRatedForums } from '../useTopRatedForums';

type ForumPanelOptions = {
  guest: boolean;
  murmo: boolean;
  /** Until it has been read, parts of it may be missing. */
  forum: Partial<Forum> | undefined;
};

/** What goes with a forum, or else the best forums. */
export function useForumPanel({ guest, murmo, forum }: ForumPanelOptions) {
  const session = useSession();
  // A visitor asks without ids.
  const member = guest ? undefined : session;
  const instituteId = member && forumInstituteId(member, murmo);
  const known = guest || session !== undefined;
  const { id: forumId = '', communityCategory = '' } = forum ?? {};

  const best = { instituteId, category: '', requestingUserId: member && viewerId(member) };
  const newest = {
    postRequestingUserId: member && readerId(member.user),
    newsFeedType: 'LATEST',
    communityCategory,
    category: '',
    customFilterType: '',
    customFilter: '',
    instituteId,
    page: 0,
    size: 5,
  } as const;
  const related = { forumId, instituteId };

  const topForums = useTopRatedForums(best, { enabled: known && !forum });
  const posts = useLoad(['related posts', newest], async () => (await fetchCommunityFeedsData(newest)).items, {
    enabled: known && communityCategory !== '',
  });
  const otherForums = useLoad(['related forums', related], () => fetchForumRelatedPost(related), {
    enabled: known && forumId !== '',
  });

  return {
    retry: retryMissing([topForums, posts, otherForums]),
    // Known from the list, they would stand beside a forum, too.
    topForums: (!forum && topForums.data) || [],
    posts: posts.data ?? [],
    otherForums: otherForums.data ?? [],
  };
}
