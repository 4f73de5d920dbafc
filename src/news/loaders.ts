import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';
import { dataOf, usableReply } from '@/core/api/usableReply';
import {
  fetchCategoryNewsFailure,
  fetchCategoryNewsRequest,
  fetchCategoryNewsSuccess,
} from '@/core/store/categoryWise';
import { createLoader } from '@/core/store/createLoader';
import {
  featuredList,
  latestList,
  publicationList,
  publicationWiseList,
  recentList,
  recommendedList,
  savedArticleList,
  savedPublicationList,
} from '@/core/store/newsLists';
import type { NewsArticle, Publication } from '@/core/store/records';
import type { ReaderId } from './api';

type Request = { url: string; credentials?: boolean };

/** Asks for one list; whatever is no list of its own counts as a failure. */
function ask<Arguments extends unknown[], Item>(requestOf: (...values: Arguments) => Request) {
  const send = call<Arguments, RecommendationReply<Item[]>>(requestOf, { acceptedOnly: true, unanswered: 'throws' });
  return async (...values: Arguments) => usableReply(await send(...values)).data;
}

const articles = ask<[ReaderId], NewsArticle>;

/** Each takes the id of the reader; a visitor's is null. */
export const fetchRecomendedData = createLoader(
  articles((userId) => ({ url: Apis.MLRecomendedNews({ userId, page: 0, size: 500 }) })),
  recommendedList,
);

/** The trending articles. */
export const featuredData = createLoader(
  articles((userId) => ({ url: Apis.MLGetFeturedNews({ userId, page: 0, size: 150 }) })),
  featuredList,
);

export const latestdData = createLoader(
  articles((userId) => ({ url: Apis.MLLatestNews({ userId, page: 0, size: 150 }), credentials: true })),
  latestList,
);

export const recentData = createLoader(
  articles((userId) => ({ url: Apis.MLRecentReads({ userId, page: 0, size: 500 }) })),
  recentList,
);

export const savedItemData = createLoader(
  articles((userId) => ({ url: Apis.MLGetSavedItem({ userId, page: 0, size: 100 }) })),
  savedArticleList,
);

export const publicationData = createLoader(
  ask<[ReaderId], Publication>((userId) => ({ url: Apis.MLGetPublication({ userId, eventType: 'PUBLISHER' }) })),
  publicationList,
);

export const savedPublicationData = createLoader(
  ask<[ReaderId], Publication>((userId) => ({ url: Apis.MLGetSavedPublication({ userId, page: 0, size: 100 }) })),
  savedPublicationList,
);

type PublicationNewsQuery = {
  publication: string | undefined;
  userId: ReaderId;
  /** Category titles joined by commas. */
  categories?: string;
};

/** The news of one publisher. */
export const PublicationWiseData = createLoader(
  ask<[PublicationNewsQuery], NewsArticle>(({ publication, userId, categories }) => ({
    url: Apis.MLGetPublicationWiseData({
      publication,
      categories: categories || null,
      page: 0,
      size: 100,
      userId: userId || null,
    }),
  })),
  publicationWiseList,
);

type CategoryNewsQuery = {
  userId: ReaderId;
  category: string | null;
  /** Publisher titles joined by commas. */
  publishers?: string;
};

const getCategoryWiseNews = call<[CategoryNewsQuery], RecommendationReply<{ data?: NewsArticle[] }>>(
  ({ userId, category, publishers }) => ({
    url: Apis.GetCategoryWiseNews({ userId, category, publishers }),
    credentials: true,
  }),
  { acceptedOnly: true, unanswered: 'throws' },
);

/** The news of one category. */
export const fetchCategoryNews = createLoader(
  async (query: CategoryNewsQuery) => dataOf(await getCategoryWiseNews(query))?.data,
  {
    request: fetchCategoryNewsRequest,
    success: fetchCategoryNewsSuccess,
    failure: () => fetchCategoryNewsFailure('Failed to fetch category news.'),
  },
);
