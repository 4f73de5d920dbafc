import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { NewsRoutes, Place } from '@/core/navigation/routes';

/** Ways around the News tab, from a screen of any tab. */
export function useNewsNavigation() {
  const navigation = useNavigation();

  return useMemo(
    () => ({
      /** The news home stays beneath. */
      open: (place: Place<NewsRoutes>) => navigation.navigate('NewsNavigation', { ...place, initial: false }),
      goHome: () => navigation.navigate('NewsNavigation', { screen: 'CurrentAffairs', pop: true }),
    }),
    [navigation],
  );
}
