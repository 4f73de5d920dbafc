/*
 * Requests the reader's saved articles and publishers and returns them from the store. useSession
 * passes the session it finds to `load`, which dispatches both requests.
 */
import { articleReader, readerId, type Session } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { savedItemData, savedPublicationData } from '../loaders';

/** The articles and publishers that the reader has saved, asked for anew at each visit. */
export function useSavedItems() {
  const dispatch = useAppDispatch();
  const { data: articles, loading, error } = useAppSelector((state) => state.saveItem);
  const publishers = useAppSelector((state) => state.savePublisher.data);

  // Without a reader id nothing is requested, and both lists stay as the store has them.
  const load = (found: Session) => {
    const userId = readerId(articleReader(found));
    if (!userId) return;
    dispatch(savedItemData(userId));
    dispatch(savedPublicationData(userId));
  };
  const session = useSession(load);

  // Counts as loading until there is a session, so that an empty list is not taken for the answer
  // too early.
  return {
    articles,
    publishers,
    loading: loading || !session,
    failed: error !== null,
    signedIn: session?.signedIn ?? false,
    // Repeats both requests with the current session, and does nothing before there is one.
    reload: () => session && load(session),
  };
}
