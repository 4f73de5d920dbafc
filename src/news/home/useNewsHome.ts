import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { userDataCommunicator } from '@/core/events';
import { newsReader, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFilterOptions } from '../filter/useFilterOptions';
import { featuredData, fetchRecomendedData, latestdData, publicationData, recentData } from '../loaders';

/** What the news home shows, loaded anew at each visit. */
export function useNewsHome() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const reader = session ? newsReader(session) : null;
  const userId = readerId(reader) ?? null;
  const categories = useFilterOptions('category', session && userId);

  const load = useCallback(() => {
    if (!session) return;
    const { user, previousUser } = session;
    userDataCommunicator.emit('user', { data: user?.type === 'INDIVIDUAL' ? user : previousUser });
    // In the order in which the home shows them.
    dispatch(latestdData(userId));
    dispatch(publicationData(userId));
    dispatch(recentData(userId));
    if (userId) {
      dispatch(fetchRecomendedData(userId));
      dispatch(featuredData(userId));
    }
  }, [session, userId, dispatch]);
  useFocusEffect(load);

  return {
    session,
    reader,
    signedIn: session?.signedIn ?? false,
    latest: useAppSelector((state) => state.latest),
    recommended: useAppSelector((state) => state.recomend),
    recent: useAppSelector((state) => state.recent),
    publishers: useAppSelector((state) => state.publication),
    categories,
    reload() {
      load();
      categories.reload();
    },
  };
}
