/*
 * Describes the news lists as data, one row for each name. useArticleList turns a row into a store
 * selection and a request, and ArticleListScreen passes the row's page on to the cards.
 */
import type { NewsPage } from '@/core/navigation/routes';
import { newsReader, type ReaderRule, trendingReader } from '@/core/session';
import { featuredData, fetchRecomendedData, latestdData, recentData } from '../loaders';

type ArticleList = {
  /** Where the store keeps it. */
  slice: 'featured' | 'latest' | 'recent' | 'recomend';
  /**
   * Each loader must fit the type of latestdData, because useArticleList dispatches whichever it
   * finds with a reader id or null.
   */
  load: typeof latestdData;
  readerOf: ReaderRule;
  /** Visitors have such a list too. */
  forVisitors: boolean;
  /** Marks the articles opened from it. */
  page: NewsPage;
};

/**
 * `satisfies` checks the rows yet keeps their exact keys, from which ArticleListName is derived;
 * annotating it as a Record would widen that type to any string.
 */
export const articleLists = {
  trending: {
    slice: 'featured',
    load: featuredData,
    readerOf: trendingReader,
    forVisitors: true,
    page: 'trending',
  },
  latest: { slice: 'latest', load: latestdData, readerOf: newsReader, forVisitors: true, page: 'latest' },
  recent: { slice: 'recent', load: recentData, readerOf: newsReader, forVisitors: false, page: 'recent' },
  recomended: {
    slice: 'recomend',
    load: fetchRecomendedData,
    readerOf: newsReader,
    forVisitors: false,
    page: 'recomended',
  },
} satisfies Record<string, ArticleList>;

export type ArticleListName = keyof typeof articleLists;
