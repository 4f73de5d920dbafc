import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useId, useMemo } from 'react';
import type { RouteParams } from '@/core/navigation/routes';
import type { NewsArticle } from '@/core/records/articles';
import { newsReaderId, type Session } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { latestdData } from '../loaders';
import { extendDeck } from './extendDeck';

const noArticle: NewsArticle = {};
const noList: readonly NewsArticle[] = [];

/** The articles to go through: those of the list that the first one came from, else the latest. */
export function useDeck(
  { item = noArticle, newsData = noList }: NonNullable<RouteParams['NewsDetails']>,
  session: Session | undefined,
) {
  const dispatch = useAppDispatch();
  const latest = useAppSelector((state) => state.latest.data);
  const list = newsData.length > 0 ? newsData : latest;

  // Kept among the loaded data, where a change of an article reaches it, for as long as the screen is open.
  const cache = useQueryClient();
  const visit = useId();
  const key = useMemo(() => ['news deck', visit], [visit]);
  const { data: deck = noList } = useQuery({
    queryKey: key,
    queryFn: skipToken,
    initialData: () => extendDeck([], item, list),
    gcTime: 0,
  });
  useEffect(() => {
    cache.setQueryData<readonly NewsArticle[]>(key, (shown = noList) => extendDeck(shown, item, list));
  }, [cache, key, item, list]);

  const missing = list.length === 0;
  useEffect(() => {
    if (missing && session) dispatch(latestdData(newsReaderId(session)));
  }, [missing, session, dispatch]);

  return deck;
}
