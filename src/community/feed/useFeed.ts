import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { Post, PostAsIdentity } from '@/core/records/posts';
import { actingInstituteId, type Session } from '@/core/session';
import { feedReaderId } from '@/core/session/communityIds';
import { fetchCommunityFeedsData } from '../posts/api';
import type { FeedFilter } from './filters';

type FeedOptions = {
  session: Session | undefined;
  /** Nothing until they are known. */
  identities: PostAsIdentity[] | undefined;
  /** The slug of a community; all of them without. */
  community: string | undefined;
  murmo: boolean;
  topic: string;
  filter: FeedFilter | undefined;
};

const nothing: Post[] = [];
const idOf = ({ id }: Post) => id;

/**
 * The newest posts, as the acting account finds them. One without an account or institute of its own reads as the first
 * that it may post as; somebody without any has no posts.
 */
export function useFeed({ session, identities, community = 'all', murmo, topic, filter }: FeedOptions) {
  const user = session?.signedIn ? session : undefined;
  const readerId = user && (feedReaderId(user) || identities?.[0]?.userId);
  const instituteId = murmo ? user && (actingInstituteId(user) || identities?.[0]?.instituteId) : null;
  const request = {
    postRequestingUserId: readerId,
    newsFeedType: 'LATEST',
    communityCategory: community,
    category: topic,
    customFilterType: filter?.type ?? '',
    customFilter: filter?.values.join(',') ?? '',
    instituteId,
    size: 10,
  } as const;
  const hasPosts = Boolean(readerId) && instituteId !== undefined;

  const feed = usePagedLoad(['feed', request], (page) => fetchCommunityFeedsData({ ...request, page }), idOf, {
    enabled: hasPosts,
  });
  const isKnown = session && (identities || !session.signedIn);
  return { ...feed, items: hasPosts || !isKnown ? feed.items : nothing, readerId };
}
