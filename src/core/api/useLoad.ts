import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useRevisit } from './useRevisit';

export type LoadOptions = {
  /** Waits until the key is complete. */
  enabled?: boolean;
  /** Shows the data of the key before, as `outdated`, until the new key's own have come. */
  keepLast?: boolean;
};

/**
 * What a screen loads for itself: shown at once where it is known, and asked for anew at each visit.
 * The key names the request and whom it is for; only the newest key's answer counts. A `load` that fails keeps the old data.
 */
export function useLoad<Data>(
  key: readonly unknown[],
  load: () => Promise<Data>,
  { enabled = true, keepLast = false }: LoadOptions = {},
) {
  const query = useQuery({
    queryKey: key,
    queryFn: load,
    enabled,
    placeholderData: keepLast ? keepPreviousData : undefined,
  });

  useRevisit(query.refetch, enabled);

  return {
    data: query.data,
    outdated: query.isPlaceholderData,
    loading: query.isFetching,
    /** It is loading, and has neither come nor failed before. */
    unanswered: query.isFetching && !query.isFetched,
    /** There is nothing to show. */
    failed: query.isLoadingError,
    /** What is shown is old. */
    reloadFailed: query.isRefetchError,
    reload: query.refetch,
  };
}
