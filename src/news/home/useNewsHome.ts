import { useState } from 'react';
import { newsReader, newsReaderId, type Session } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppSelector } from '@/core/store';
import { useFilterOptions } from '../filter/useFilterOptions';
import { loadNewsLists } from '../loadNewsLists';

/** What the news home shows, loaded anew at each visit. */
export function useNewsHome() {
  /** Whether every row's list has been asked for. */
  const [asked, setAsked] = useState(false);

  const load = (found: Session) => loadNewsLists(found, () => setAsked(true));
  const session = useSession(load);
  const categories = useFilterOptions('category', session && newsReaderId(session));

  /** A list that nobody has asked for yet is not empty, but on its way. */
  const onceAsked = <List extends { loading: boolean }>(list: List, isAsked = asked) =>
    isAsked ? list : { ...list, loading: true };

  return {
    session,
    reader: session ? newsReader(session) : null,
    signedIn: session?.signedIn ?? false,
    latest: onceAsked(
      useAppSelector((state) => state.latest),
      session !== undefined,
    ),
    recommended: onceAsked(useAppSelector((state) => state.recomend)),
    recent: onceAsked(useAppSelector((state) => state.recent)),
    publishers: onceAsked(
      useAppSelector((state) => state.publication),
      session !== undefined,
    ),
    categories: onceAsked(categories, session !== undefined),
    reload() {
      if (session) load(session);
      categories.reload();
    },
  };
}
