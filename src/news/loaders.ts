import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { ServiceRequest } from '@/core/api/sendRequest';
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
import { readArticles, readPublications } from '@/core/store/records';
import type { ReaderId } from './api';

const articles = (requestOf: (userId: ReaderId) => ServiceRequest) => ask(requestOf, readArticles);
const publishers = (requestOf: (userId: ReaderId) => ServiceRequest) => ask(requestOf, readPublications);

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
  publishers((userId) => ({ url: Apis.MLGetPublication({ userId, eventType: 'PUBLISHER' }) })),
  publicationList,
);

export const savedPublicationData = createLoader(
  publishers((userId) => ({ url: Apis.MLGetSavedPublication({ userId, page: 0, size: 100 }) })),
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
  ask(
    ({ publication, userId, categories }: PublicationNewsQuery) => ({
      url: Apis.MLGetPublicationWiseData({
        publication,
        categories: categories || null,
        page: 0,
        size: 100,
        userId: userId || null,
      }),
    }),
    readArticles,
  ),
  publicationWiseList,
);

type CategoryNewsQuery = {
  userId: ReaderId;
  category: string | null;
  /** Publisher titles joined by commas. */
  publishers?: string;
};

/** The news of one category. */
export const fetchCategoryNews = createLoader(
  ask(
    ({ userId, category, publishers }: CategoryNewsQuery) => ({
      url: Apis.GetCategoryWiseNews({ userId, category, publishers }),
      credentials: true,
    }),
    // The list lies one level deeper than elsewhere.
    (contents) => readArticles(readRecord<{ data?: unknown }>(contents)?.data),
  ),
  {
    request: fetchCategoryNewsRequest,
    success: fetchCategoryNewsSuccess,
    failure: () => fetchCategoryNewsFailure('Failed to fetch category news.'),
  },
);
