import { isRecord } from '@/core/api/contents';
import { type NewsArticle, readArticles } from './articles';

/** An article of the daily quiz. */
export type QuizCard = NewsArticle & {
  /** True once the reader has read it. */
  view?: boolean;
};

export type QuizSession = {
  data: QuizCard[];
  /** Cards to read, cards to pick and questions asked. */
  min_question?: number;
  session_id?: string;
  setnumber?: unknown;
  /** Seconds allowed for the quiz. */
  time_frame?: number;
  date?: number | string;
};

/** What the timed quiz is opened with. */
export type QuizStartParams = {
  /** The read cards that the questions are drawn from. */
  selectedIds: string[];
  sessionId?: string;
  setnumber?: unknown;
  userId: string;
  /** Seconds allowed for the quiz. */
  timer?: number;
  date?: unknown;
};

/** What the backend makes of a submitted quiz. */
export type QuizResultSummary = {
  percentage: number;
  message?: string;
  total_question: number;
  correctAnswer: number;
  incorrectAnswer: number;
  skipped: number;
  coins: number;
  /** Days until the coins expire. */
  coinExpire?: number;
};

/** An empty list stands for no quiz after a logout. */
export const readQuizSession = (contents: unknown) =>
  isRecord(contents) ? { ...contents, data: readArticles((contents as QuizSession).data) } : [];
