import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Loads a query anew at each later visit of its screen; the first load is the query's own. */
export function useRevisit(reload: () => void, enabled: boolean) {
  const visited = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!enabled) return;
      if (visited.current) reload();
      visited.current = true;
    }, [reload, enabled]),
  );
}
