import { hashKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { describeFailure } from './describeFailure';
import { type LoadedPages, type Page, pageToLoad, withFirstPage, withNextPage } from './pages';
import { useRevisit } from './useRevisit';

type PagedOptions = {
  /** Waits until the key is complete. */
  enabled?: boolean;
};

/**
 * A list that a screen loads page by page: shown at once where it is known, its first page read anew at each visit.
 * The key names the request and whom it is for; only the newest key's pages count. Each item is there once.
 * A page that fails keeps what is shown, and `loadMore` asks for it again.
 */
export function usePagedLoad<Item>(
  key: readonly unknown[],
  loadPage: (page: number) => Promise<Page<Item>>,
  idOf: (item: Item) => string,
  { enabled = true }: PagedOptions = {},
) {
  const queryClient = useQueryClient();
  const known = () => queryClient.getQueryData<LoadedPages<Item>>(key);
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: key,
    queryFn: async () => withFirstPage(await loadPage(0), known(), idOf),
    enabled,
  });

  const name = hashKey(key);
  /** The list whose next page is on its way, or has failed. */
  const [more, setMore] = useState<{ name: string; failed: boolean }>();
  const underWay = useRef<string>(undefined);

  useRevisit(refetch, enabled);

  const loadMore = async () => {
    const before = known();
    // The end of the list is reached again and again while its next page is on its way.
    const request = `${name} ${before?.batch}`;
    if (!before || before.isLast || isFetching || underWay.current === request) return;
    underWay.current = request;
    setMore({ name, failed: false });
    const isWanted = () => underWay.current === request;
    try {
      const number = pageToLoad(before);
      const page = await loadPage(number);
      // The first page may have been read anew meanwhile; then the list goes on from there.
      const now = known();
      if (now?.batch === before.batch) queryClient.setQueryData(key, withNextPage(page, number, now, idOf));
      if (isWanted()) setMore(undefined);
    } catch (problem) {
      console.warn('Page not loaded:', describeFailure(problem));
      if (isWanted()) setMore({ name, failed: true });
    } finally {
      if (isWanted()) underWay.current = undefined;
    }
  };

  const own = more?.name === name ? more : undefined;
  return {
    items: data?.items,
    loading: isFetching,
    /** The first page could not be read. */
    failed: isError,
    reload: refetch,
    hasMore: data !== undefined && !data.isLast,
    loadMore,
    loadingMore: own !== undefined && !own.failed,
    moreFailed: own?.failed ?? false,
  };
}
