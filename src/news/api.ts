import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';
import type { NewsArticle, Publication } from '@/core/store/records';

/** Null for a visitor. */
export type ReaderId = string | null;

/** The titles of all categories in the order of display; true for those that the reader has chosen. */
export type CategorySelectionMap = Record<string, boolean>;

/** What a reader did with an article. */
type ArticleViewEvent = {
  userId: string;
  articleId?: string;
  createTime: number;
  eventType: 'LIKE' | 'DISLIKE';
};

type ArticleSaveRequest = { userId: string; articleId?: string; createTime: number; type: 'SAVE' | 'UNSAVE' };

/** The reader's whole choice for one of the three filters. */
type NewsFilterUpdate = { create_time: number; userId?: ReaderId } & (
  | { categoryFilter: string[] }
  | { trendingFilter: string[] }
  | { publicationFilter: string[] }
);

/** `type` null keeps the text as a recent search, "SINGLE" removes it, "CLEAR_ALL" removes them all. */
type RecentSearchRequest = { userId: ReaderId; token: string | null; type: null | 'SINGLE' | 'CLEAR_ALL' };

type Articles = RecommendationReply<NewsArticle[]>;

/** A refusal's body is no answer to any of these questions. */
const rules = { acceptedOnly: true };

export const getPublication = call<
  [userId: ReaderId | undefined, eventType: 'FILTER' | 'PUBLISHER'],
  RecommendationReply<Publication[]>
>((userId, eventType) => ({ url: Apis.MLGetPublication({ userId, eventType }), credentials: true }), rules);

export const getNewsCategory = call<[userId: ReaderId | undefined], RecommendationReply<CategorySelectionMap>>(
  (userId) => ({ url: Apis.MLGetAllCategory({ userId }), credentials: true }),
  rules,
);

export const getNewsTrendingCategory = call<[userId: ReaderId | undefined], RecommendationReply<CategorySelectionMap>>(
  (userId) => ({ url: Apis.MLGetAllTrendingCategory({ userId }), credentials: true }),
  rules,
);

export const postFilterData = call<[update: NewsFilterUpdate], RecommendationReply>(
  (update) => ({ method: 'POST', url: Apis.MLUpdateFilterData, body: update }),
  rules,
);

export const postMakeView = call<[event: ArticleViewEvent], RecommendationReply>(
  (event) => ({ method: 'POST', url: Apis.MLUpdateViewData, body: event }),
  rules,
);

export const postNewsSave = call<[request: ArticleSaveRequest], RecommendationReply>(
  (request) => ({ method: 'POST', url: Apis.MLPostSaveItem, body: request }),
  rules,
);

export const getRecomendedSearch = call<[description: string, page: number, size: number], Articles>(
  (description, page, size) => ({ url: Apis.MLRecomendedSearch({ description, page, size }) }),
  rules,
);

/** Topics that fit a text. */
export const getSuggestedSearch = call<
  [description: string, page: number, size: number],
  RecommendationReply<string[]>
>((description, page, size) => ({ url: Apis.MLSuggestedSearch({ description, page, size }) }), rules);

export const postSearchSave = call<[request: RecentSearchRequest], RecommendationReply>(
  (request) => ({ method: 'POST', url: Apis.MLPostTopic, body: request }),
  rules,
);

const askRecentSearch = call<[userId: ReaderId], RecommendationReply<string[]>>(
  (userId) => ({ url: `${Apis.MLGetTopic}?userId=${encodeURIComponent(String(userId))}` }),
  rules,
);

export const getRecentSearch: typeof askRecentSearch = async (userId) =>
  Apis.MLGetTopic ? askRecentSearch(userId) : { status: 200, data: [] };

export const getNewsBySlug = call<[userId: ReaderId, slug: string], RecommendationReply<NewsArticle>>(
  (userId, slug) => ({ url: Apis.MLGetNewsBySlug({ userId, slug }) }),
  rules,
);

/** The newest articles that can be listened to. */
export const getLatesNewsAudio = call<[], Articles>(() => ({ url: Apis.LatestNewsAudio, credentials: true }), rules);

export const CategoryWiseNewsAudio = call<[query: { userId: ReaderId; category: string }], Articles>(
  (query) => ({ url: Apis.CategoryWiseNewsAudio(query), credentials: true }),
  rules,
);

type ArticleReport = {
  userId: string;
  articleId: string;
  description: string;
  /** The label of the chosen reason. */
  reportAbuse: string;
};

export const reportArticle = call<[report: ArticleReport], RecommendationReply<string>>((report) => ({
  method: 'POST',
  url: Apis.ReportArticle,
  body: report,
}));
