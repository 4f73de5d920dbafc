import { useLoad } from '@/core/api/useLoad';
import { readerId } from '@/core/session';
import { forumInstituteId, viewerId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import type { Forum } from '@/core/store/forums';
import { fetchCommunityFeedsData } from '../../posts/api';
import { fetchForumRelatedPost, getTopRatedDiscussion } from '../api';

type ForumPanelOptions = {
  guest: boolean;
  murmo: boolean;
  /** Until it has been read, parts of it may be missing. */
  forum: Partial<Forum> | undefined;
};

const nobody = { user: null, previousUser: null };

/** What goes with a forum, or else the best forums. A visitor asks for it without any id. */
export function useForumPanel({ guest, murmo, forum }: ForumPanelOptions) {
  const session = useSession();
  const identity = session ?? nobody;
  const instituteId = guest ? undefined : forumInstituteId(identity, murmo);
  const known = guest || session !== undefined;
  const { id: forumId = '', communityCategory = '' } = forum ?? {};

  const best = { instituteId, category: '', requestingUserId: guest ? undefined : viewerId(identity) };
  const newest = {
    postRequestingUserId: guest ? undefined : readerId(identity.user),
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

  const topForums = useLoad(['top rated forums', best], () => getTopRatedDiscussion(best), {
    enabled: known && !forum,
  });
  const posts = useLoad(['related posts', newest], async () => (await fetchCommunityFeedsData(newest)).items, {
    enabled: known && communityCategory !== '',
  });
  const otherForums = useLoad(['related forums', related], () => fetchForumRelatedPost(related), {
    enabled: known && forumId !== '',
  });

  const missing = [topForums, posts, otherForums].filter(({ failed, data }) => failed && data === undefined);

  return {
    /** Asks again for what could not be loaded; nothing when all is there. */
    retry: missing.length > 0 ? () => missing.forEach(({ reload }) => void reload()) : undefined,
    // Known from the list, they would stand beside a forum, too.
    topForums: (!forum && topForums.data) || [],
    posts: posts.data ?? [],
    otherForums: otherForums.data ?? [],
  };
}
