import { useState } from 'react';
import { userDataCommunicator } from '@/core/events';
import { pause } from '@/core/pause';
import { auth_service, newsReader, newsReaderId, type Session } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFilterOptions } from '../filter/useFilterOptions';
import { featuredData, fetchRecomendedData, latestdData, publicationData, recentData } from '../loaders';

/** Long enough for most replies: on a slow line the first rows do not share it with the others. */
const HEAD_START = 3000;

/** What the news home shows, loaded anew at each visit. */
export function useNewsHome() {
  const dispatch = useAppDispatch();
  /** Whether every row's list has been asked for. */
  const [asked, setAsked] = useState(false);

  const load = async (visitor: Session) => {
    const { user, previousUser } = visitor;
    const signIn = auth_service.getSessionNumber();
    const userId = newsReaderId(visitor);
    userDataCommunicator.emit('user', { data: user?.type === 'INDIVIDUAL' ? user : previousUser });
    // What is on show first. The lists are long.
    dispatch(publicationData(userId));
    await Promise.race([dispatch(latestdData(userId)), pause(HEAD_START)]);
    if (signIn !== auth_service.getSessionNumber()) return;
    const rest = [dispatch(recentData(userId))];
    if (userId) rest.push(dispatch(fetchRecomendedData(userId)));
    setAsked(true);
    await Promise.all(rest);
    if (userId) dispatch(featuredData(userId));
  };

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
