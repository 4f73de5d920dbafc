import { ask, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/replies';
import { articleId, type NewsArticle, readArticles, readCategories, readPublications } from '@/core/records/articles';

/** Null for a visitor. */
export type ReaderId = string | null;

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

type FilterEvent = 'FILTER' | 'PUBLISHER';

export const getPublication = ask(
  (userId: ReaderId | undefined, eventType: FilterEvent) => ({
    url: Apis.MLGetPublication({ userId, eventType }),
    credentials: true,
  }),
  readPublications,
);

export const getNewsCategory = ask(
  (userId: ReaderId | undefined) => ({ url: Apis.MLGetAllCategory({ userId }), credentials: true }),
  readCategories,
);

export const getNewsTrendingCategory = ask(
  (userId: ReaderId | undefined) => ({ url: Apis.MLGetAllTrendingCategory({ userId }), credentials: true }),
  readCategories,
);

export const postFilterData = ask((update: NewsFilterUpdate) => ({
  method: 'POST',
  url: Apis.MLUpdateFilterData,
  body: update,
}));

/** Nobody waits for the answer. */
export const postMakeView = call<[event: ArticleViewEvent], RecommendationReply>((event) => ({
  method: 'POST',
  url: Apis.MLUpdateViewData,
  body: event,
}));

export const postNewsSave = ask((request: ArticleSaveRequest) => ({
  method: 'POST',
  url: Apis.MLPostSaveItem,
  success: 200,
  body: request,
}));

export const getRecomendedSearch = ask(
  (description: string, page: number, size: number) => ({
    url: Apis.MLRecomendedSearch({ description, page, size }),
  }),
  readArticles,
);

/** Topics that fit a text. */
export const getSuggestedSearch = ask(
  (description: string, page: number, size: number) => ({
    url: Apis.MLSuggestedSearch({ description, page, size }),
  }),
  readTexts,
);

export const postSearchSave = ask((request: RecentSearchRequest) => ({
  method: 'POST',
  url: Apis.MLPostTopic,
  body: request,
}));

const askRecentSearch = askForAny(
  (userId: ReaderId) => ({ url: `${Apis.MLGetTopic}?userId=${encodeURIComponent(String(userId))}` }),
  readTexts,
);

export const getRecentSearch: typeof askRecentSearch = async (userId) =>
  Apis.MLGetTopic ? askRecentSearch(userId) : [];

export const getNewsBySlug = ask(
  (userId: ReaderId, slug: string) => ({ url: Apis.MLGetNewsBySlug({ userId, slug }) }),
  (contents) => readRecord<NewsArticle>(contents, articleId),
);

/** The newest articles that can be listened to. */
export const getLatesNewsAudio = ask(() => ({ url: Apis.LatestNewsAudio, credentials: true }), readArticles);

export const CategoryWiseNewsAudio = ask(
  (query: { userId: ReaderId; category: string }) => ({ url: Apis.CategoryWiseNewsAudio(query), credentials: true }),
  readArticles,
);

type ArticleReport = {
  userId: string;
  articleId: string;
  description: string;
  /** The label of the chosen reason. */
  reportAbuse: string;
};

/** Gives what the service says to it. */
export const reportArticle = ask(
  (report: ArticleReport) => ({ method: 'POST', url: Apis.ReportArticle, success: 200, body: report }),
  (contents) => (typeof contents === 'string' ? contents : ''),
);
