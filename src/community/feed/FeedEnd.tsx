/*
 * Picks what stands below a feed from its loading state: a notice with a retry, a skeleton, the
 * picture for an empty feed, or nothing.
 */
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { Notice } from '@/ui/Notice';
import { NothingYet } from '../cards/NothingYet';
import type { useFeed } from './useFeed';

type FeedEndProps = Pick<
  ReturnType<typeof useFeed>,
  'items' | 'loading' | 'failed' | 'reload' | 'loadingMore' | 'moreFailed' | 'loadMore'
>;

/** Says under the posts whether there are more, and in place of posts why there are none. */
export function FeedEnd({ items, loading, failed, reload, loadingMore, moreFailed, loadMore }: FeedEndProps) {
  // Trouble with a further page comes first, since posts are then already on show and the check
  // for items would end with nothing.
  if (moreFailed) return <Notice text="More posts could not be loaded." onRetry={loadMore} />;
  if (loadingMore) return <FeedSkeleton />;
  if (items?.length) return null;
  // While a failed load is being repeated the skeleton shows instead of this notice. Undefined
  // items also mean waiting; only an empty list that has arrived counts as having no posts.
  if (failed && !loading) return <Notice text="The posts could not be loaded." onRetry={() => reload()} />;
  return items && !loading ? (
    <NothingYet picture={require('../../../assets/images/SearchZero.png')} />
  ) : (
    <FeedSkeleton />
  );
}
