import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type ArticleListName, articleLists } from './articleLists';

/** One of the store's article lists, asked for anew at each visit; `once` leaves it as it is when the reader returns. */
export function useArticleList(name: ArticleListName, { once = false } = {}) {
  const { slice, load, readerOf, forVisitors } = articleLists[name];
  const dispatch = useAppDispatch();
  const session = useSession();
  const { data, loading, error } = useAppSelector((state) => state[slice]);
  const loaded = useRef(false);

  const reload = useCallback(() => {
    if (!session) return;
    const userId = readerId(readerOf(session)) ?? null;
    if (userId || forVisitors) dispatch(load(userId));
  }, [session, readerOf, forVisitors, load, dispatch]);

  useFocusEffect(
    useCallback(() => {
      if (!session || (once && loaded.current)) return;
      loaded.current = true;
      reload();
    }, [session, once, reload]),
  );

  return {
    articles: data,
    loading: loading || !session,
    failed: error !== null,
    signedIn: session?.signedIn ?? false,
    onRetry: reload,
  };
}
