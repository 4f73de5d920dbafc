import { useRef } from 'react';
import { readerId, type Session } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type ArticleListName, articleLists } from './articleLists';

/** One of the store's article lists, asked for anew at each visit; `once` leaves it as it is when the reader returns. */
export function useArticleList(name: ArticleListName, { once = false } = {}) {
  const { slice, load, readerOf, forVisitors } = articleLists[name];
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => state[slice]);
  const loaded = useRef(false);

  const ask = (found: Session) => {
    const userId = readerId(readerOf(found)) ?? null;
    if (userId || forVisitors) dispatch(load(userId));
  };
  const session = useSession((found) => {
    if (once && loaded.current) return;
    loaded.current = true;
    ask(found);
  });

  return {
    articles: data,
    loading: loading || !session,
    failed: error !== null,
    signedIn: session?.signedIn ?? false,
    onRetry: () => session && ask(session),
  };
}
