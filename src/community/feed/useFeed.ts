import { usePagedLoad } from '@/core/api/usePagedLoad';
import { actingInstituteId, type Session } from '@/core/session';
import { feedReaderId } from '@/core/session/communityIds';
import type { Post } from '@/core/store/posts';
import { fetchCommunityFeedsData } from '../posts/api';
import type { FeedFilter } from './filters';

type FeedOptions = {
  session: Session | undefined;
  /** The slug of a community; all of them without. */
  community: string | undefined;
  /** Inside the institute's own community. */
  murmo: boolean;
  topic: string;
  filter: FeedFilter | undefined;
};

const idOf = ({ id }: Post) => id;

/** The newest posts, as the acting account finds them. */
export function useFeed({ session, community = 'all', murmo, topic, filter }: FeedOptions) {
  const readerId = session?.signedIn ? feedReaderId(session) : undefined;
  const request = {
    postRequestingUserId: readerId,
    newsFeedType: 'LATEST',
    communityCategory: community,
    category: topic,
    customFilterType: filter?.type ?? '',
    customFilter: filter?.values.join(',') ?? '',
    instituteId: session && actingInstituteId(session, !murmo),
    size: 10,
  } as const;

  const feed = usePagedLoad(['feed', request], (page) => fetchCommunityFeedsData({ ...request, page }), idOf, {
    enabled: readerId !== undefined && (!murmo || Boolean(request.instituteId)),
  });
  return { ...feed, readerId };
}
