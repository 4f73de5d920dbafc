import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';
import type { NewsArticle } from '@/core/store/records';

export type CategoryNewsQuery = {
  /** Null for a visitor. */
  userId: string | null;
  category: string;
  /** Publisher titles joined by commas. */
  publishers?: string;
};

export const getCategoryWiseNews = call<[query: CategoryNewsQuery], RecommendationReply<{ data?: NewsArticle[] }>>(
  ({ userId, category, publishers }) => ({
    url: Apis.GetCategoryWiseNews({ userId, category, publishers }),
    credentials: true,
  }),
  { unanswered: 'throws' },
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
