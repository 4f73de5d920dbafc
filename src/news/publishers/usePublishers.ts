import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { publicationData } from '../loaders';

/** Every publisher whose news the app shows, asked for anew at each visit. */
export function usePublishers() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const { data: publishers, loading, error } = useAppSelector((state) => state.publication);

  const load = useCallback(() => {
    if (session) dispatch(publicationData(newsReaderId(session)));
  }, [session, dispatch]);
  useFocusEffect(load);

  return { publishers, loading, failed: error !== null, reload: load };
}
