import { useEffect, useState } from 'react';
import type { RouteParams } from '@/core/navigation/routes';
import { newsReaderId, type Session } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { articleId, type NewsArticle } from '@/core/store/records';
import { toggleSaved } from '../articles/articleActions';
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
  const [deck, setDeck] = useState(() => extendDeck([], item, list));

  useEffect(() => setDeck((shown) => extendDeck(shown, item, list)), [item, list]);

  const missing = list.length === 0;
  useEffect(() => {
    if (missing && session) dispatch(latestdData(newsReaderId(session)));
  }, [missing, session, dispatch]);

  const save = async (article: NewsArticle) => {
    if (!(await dispatch(toggleSaved(article)))) return;
    const isSaved = !article.isSaved;
    setDeck((shown) => shown.map((each) => (articleId(each) === articleId(article) ? { ...each, isSaved } : each)));
  };

  return { deck, save };
}
