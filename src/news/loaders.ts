/*
 * Builds the loaders that fill the news slices of the store. Each one joins a function that makes
 * the request, a function that reads the reply and the actions of its slice, and createLoader
 * turns these into something to dispatch. Callers pass a reader id or a query object and find the
 * result in the store. The requests that take a page ask for page 0 only, so `size` sets how much
 * a list asks for at once.
 */
import { ask, askForAny } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { ServiceRequest } from '@/core/api/sendRequest';
import { readArticles, readPublications } from '@/core/records/articles';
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
import type { ReaderId } from './api';

/**
 * Both helpers read the reply with readArticles, so a loader states only its request. They differ
 * in going through `ask` or `askForAny`.
 */
const articles = (requestOf: (userId: ReaderId) => ServiceRequest) => ask(requestOf, readArticles);
const ownArticles = (requestOf: (userId: ReaderId) => ServiceRequest) => askForAny(requestOf, readArticles);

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

/**
 * The only loader taking a bare reader id that sets `credentials`. Its type is also the one that
 * articleLists demands of its loaders, so a change of its argument reaches the other lists.
 */
export const latestdData = createLoader(
  articles((userId) => ({ url: Apis.MLLatestNews({ userId, page: 0, size: 150 }), credentials: true })),
  latestList,
);

export const recentData = createLoader(
  ownArticles((userId) => ({ url: Apis.MLRecentReads({ userId, page: 0, size: 500 }) })),
  recentList,
);

export const savedItemData = createLoader(
  ownArticles((userId) => ({ url: Apis.MLGetSavedItem({ userId, page: 0, size: 100 }) })),
  savedArticleList,
);

/**
 * Written out in full because the reply holds publishers: the helpers above would read it as
 * articles.
 */
export const publicationData = createLoader(
  ask((userId: ReaderId) => ({ url: Apis.MLGetPublication({ userId, eventType: 'PUBLISHER' }) }), readPublications),
  publicationList,
);

export const savedPublicationData = createLoader(
  askForAny(
    (userId: ReaderId) => ({ url: Apis.MLGetSavedPublication({ userId, page: 0, size: 100 }) }),
    readPublications,
  ),
  savedPublicationList,
);

/**
 * Categories or a user id that are absent or empty go out as null, while 'Science,Sports' goes out
 * as it is. The publication is passed on untouched.
 */
type PublicationNewsQuery = {
  publication: string | undefined;
  userId: ReaderId;
  /** Category titles joined by commas. */
  categories?: string;
};

/** The news of one publisher. */
export const PublicationWiseData = createLoader(
  askForAny(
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

/**
 * Unlike the publisher's query, these values reach the endpoint as given, with no empty one turned
 * into null.
 */
type CategoryNewsQuery = {
  userId: ReaderId;
  category: string | null;
  /** Publisher titles joined by commas. */
  publishers?: string;
};

/** The news of one category. */
export const fetchCategoryNews = createLoader(
  askForAny(
    ({ userId, category, publishers }: CategoryNewsQuery) => ({
      url: Apis.GetCategoryWiseNews({ userId, category, publishers }),
      credentials: true,
    }),
    // Some backends send the list one level deeper than elsewhere.
    (contents) => readArticles(Array.isArray(contents) ? contents : readRecord<{ data?: unknown }>(contents)?.data),
  ),
  {
    request: fetchCategoryNewsRequest,
    success: fetchCategoryNewsSuccess,
    // Drops the details of the failure: the slice gets this fixed text whatever went wrong.
    failure: () => fetchCategoryNewsFailure('Failed to fetch category news.'),
  },
);
