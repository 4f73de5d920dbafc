import { hashKey, useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { describeFailure } from './describeFailure';
import { type LoadedPages, type Page, pageToLoad, withFirstPage, withNextPage } from './pages';
import { queryClient } from './queryClient';
import { useRevisit } from './useRevisit';

type PagedOptions = {
  /** Waits until the key is complete. */
  enabled?: boolean;
};

/** How many pages in a row may bring nothing. */
const TRIES = 5;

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
  const known = () => queryClient.getQueryData<LoadedPages<Item>>(key);
  const { data, isFetching, isLoadingError, refetch } = useQuery({
    queryKey: key,
    queryFn: async () => withFirstPage(await loadPage(0), known(), idOf),
    enabled,
  });

  const name = hashKey(key);
  /** The list whose next page is on its way, or has failed. */
  const [more, setMore] = useState<{ name: string; failed: boolean }>();
  const underWay = useRef<string>(undefined);

  useRevisit(refetch, enabled);

  /**
   * Gives false where that brought nothing: others have added as much, or the page no longer joins on, since the first
   * one was read anew or something was deleted meanwhile.
   */
  const addPage = async () => {
    const before = known();
    if (!before || before.isLast) return true;
    const number = pageToLoad(before);
    const page = await loadPage(number);
    const now = known();
    if (now?.batch !== before.batch || now.items.length < before.items.length) return false;
    const longer = withNextPage(page, number, now, idOf);
    queryClient.setQueryData(key, longer);
    return longer.isLast || longer.items.length > now.items.length;
  };

  const loadMore = async () => {
    const list = known();
    // The end of the list is reached again and again while its next page is on its way.
    if (!list || list.isLast || underWay.current === name) return;
    underWay.current = name;
    setMore({ name, failed: false });
    const isWanted = () => underWay.current === name;
    try {
      // Who is at the end of the list already does not reach it again.
      for (let left = TRIES; left > 0 && !(await addPage()); left -= 1);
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
    /** There is nothing to show. */
    failed: isLoadingError,
    reload: refetch,
    loadMore,
    loadingMore: own !== undefined && !own.failed,
    moreFailed: own?.failed ?? false,
  };
}

/** For lists that may have changed on any page: at the next visit, none but the first is kept. */
export function forgetLaterPages(queryKey: readonly unknown[]) {
  queryClient.setQueriesData<LoadedPages<unknown>>({ queryKey }, (list) => list && { ...list, readAt: 0 });
}
