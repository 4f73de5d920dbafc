/*
 * Binds the publishers in the store to the current session: `load` requests them for a reader's
 * id, and the hook returns the list with its state.
 */
import { useCallback } from 'react';
import { newsReaderId, type Session } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { publicationData } from '../loaders';

/** Every publisher whose news the app shows, asked for anew at each visit. */
export function usePublishers() {
  const dispatch = useAppDispatch();
  const { data: publishers, loading, error } = useAppSelector((state) => state.publication);

  // Memoised, so `useSession` is given the same function at each render.
  const load = useCallback((found: Session) => dispatch(publicationData(newsReaderId(found))), [dispatch]);
  const session = useSession(load);

  // `reload` does nothing until there is a session.
  return { publishers, loading, failed: error !== null, reload: () => session && load(session) };
}
