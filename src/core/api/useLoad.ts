import { useFocusEffect } from '@react-navigation/native';
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';

type LoadOptions = {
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
  const { data, isFetching, isError, isPlaceholderData, refetch } = useQuery({
    queryKey: key,
    queryFn: load,
    enabled,
    placeholderData: keepLast ? keepPreviousData : undefined,
  });
  const visited = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!enabled) return;
      // The first visit is the query's own.
      if (visited.current) refetch();
      visited.current = true;
    }, [refetch, enabled]),
  );

  return { data, outdated: isPlaceholderData, loading: isFetching, failed: isError, reload: refetch };
}
