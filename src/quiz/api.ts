import { ask, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/replies';
import { readCategories } from '@/core/records/articles';
import type { LinkedInstituteProfile } from './records';
import { type QuizStartRequest, type QuizSubmission, readQuestions, readResult, readReview } from './taking/records';

/** `categoryList` holds the titles of the categories that a reader wants to be asked about. */
export const postCategoryFilter = ask((filter: { userId: string; categoryList: string[] }) => ({
  method: 'POST',
  url: Apis.PostCategoryFilter,
  success: 200,
  body: filter,
}));

/** The categories that the daily quiz can draw on. */
export const getNewsCategory1 = ask(
  (userId: string) => ({ url: Apis.MLGetAllCategory1({ userId }), credentials: true }),
  readCategories,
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
export const getSubscribedInstitudeList = askForAny(
  (account: { mobile: string | undefined }) => ({ url: Apis.SubscibedInstituteList(account) }),
  (contents) => readPlainList<LinkedInstituteProfile>(contents, ({ id, customUrl }) => id && customUrl),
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

/** Whether somebody may take the quiz of a day. */
export const checkQuizEligibility = call<
  [quiz: { userId: string | undefined; date: number | string | undefined }],
  RecommendationReply & { is_eligible?: boolean }
>((quiz) => ({ url: Apis.CheckQuizEligibility(quiz), credentials: true }));

/** Whether somebody listens to the news: the quiz articles can be played then. */
export const getCheckAudioEligiblity = ask(
  (userId: string) => ({ url: Apis.CheckAudioEligibiliry(userId), credentials: true }),
  (contents) => contents === true,
);

export const postAudioCheck = ask((setting: { userId: string; status: boolean }) => ({
  method: 'POST',
  url: Apis.AudioUpdate,
  success: 200,
  body: setting,
  credentials: true,
}));

/** Draws the questions of the daily quiz from the chosen articles. */
export const startQuiz = ask(
  (request: QuizStartRequest) => ({ method: 'POST', url: Apis.SubmitSelectedQuiz, body: request }),
  readQuestions,
);

export const submitUserAttamtedQuizData = ask(
  (submission: QuizSubmission) => ({
    method: 'POST',
    url: Apis.SubmitUserAttamtedQuizData,
    success: 200,
    body: submission,
    credentials: true,
  }),
  readResult,
);

/** The questions of a submitted quiz, in order, with what was answered. */
export const getReviewQuizList = ask(
  (quiz: { sessionId: string | undefined }) => ({ url: Apis.GetReviewQuizList(quiz), credentials: true }),
  readReview,
);

/** The cards that somebody has read, and the others. */
export const getReadAndUnreadQuizListByUser = call<[reader: object], RecommendationReply>((reader) => ({
  method: 'POST',
  url: Apis.GetReadAndUnreadQuizListByUser,
  body: reader,
  credentials: true,
}));
