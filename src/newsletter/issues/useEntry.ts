import { useLoad } from '@/core/api/useLoad';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getQNA } from './api';

/** What an issue has besides its articles, for whoever looks at it; null where there is nothing. */
export function useEntry(slug: string | undefined) {
  const session = useSession();
  const userId = readerId(session?.user ?? null);
  const nothingToLoad = !slug || (session !== undefined && !userId);
  const { data, loading, failed, reload } = useLoad(
    ['newsletter extras', slug, userId],
    () => getQNA({ slug, userId }),
    {
      enabled: Boolean(slug && userId),
    },
  );

  return { session, entry: nothingToLoad ? null : data, loading, failed, reload };
}
