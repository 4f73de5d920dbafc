import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/records';
import type { LinkedInstituteProfile } from './records';

/** `categoryList` holds the titles of the categories that a reader wants to be asked about. */
export const postCategoryFilter = call<[filter: { userId: string; categoryList: string[] }], RecommendationReply>(
  (filter) => ({ method: 'POST', url: Apis.PostCategoryFilter, body: filter }),
);

/** Starts the quiz categories anew, after another profile became the account's first. */
export const resetProfileValue = call<[reader: { userId: string }], RecommendationReply>(
  (reader) => ({ url: Apis.ResetCustomValue(reader), credentials: true }),
  { keepErrors: true },
);

/** Whether a reader has to choose quiz categories before the first quiz. */
export const getCustomizeQuizEligibility = ask(
  (reader: { userId?: string }) => ({ method: 'POST', url: Apis.GetCustomizeQuizEligibility, body: reader }),
  (contents) => contents === true,
);

/** The student profiles that share a mobile number. */
export const getSubscribedInstitudeList = ask(
  (account: { mobile: string | undefined }) => ({ url: Apis.SubscibedInstituteList(account) }),
  (contents) => readList<LinkedInstituteProfile>(contents, ({ id, customUrl }) => id && customUrl),
);

/** A card of the daily quiz that somebody has read or heard. */
type QuizCardView = {
  userId: string;
  articleId?: string;
  eventType: 'QUIZ_CARD';
  createTime: number;
  category?: string;
  /** Both only for an individual who reads as a student. */
  studentClass?: string;
  instituteId?: string;
};

export const articleViewedByUser = call<[event: QuizCardView], RecommendationReply>((event) => ({
  method: 'POST',
  url: Apis.MLUpdateViewData,
  body: event,
  credentials: true,
}));
