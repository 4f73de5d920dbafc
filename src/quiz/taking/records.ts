import { readList, readOptions, readRecord, readText } from '@/core/api/contents';
import type { QuizResultSummary, QuizStartParams } from '@/core/records/quiz';

export type QuizStartRequest = {
  articleIds: string[];
  createTime: number;
} & Pick<QuizStartParams, 'date' | 'sessionId' | 'setnumber' | 'userId'>;

export type QuizQuestion = {
  _id: string;
  question: string;
  options: string[];
  /** The right option. */
  answer: string;
};

export const readQuestions = (contents: unknown) =>
  readList<QuizQuestion>(contents, ({ _id, question }) => _id && question, ['options']).map((question) => ({
    ...question,
    options: readOptions(question.options),
    answer: readText(question.answer),
  }));

export type QuizAnswer = {
  _id: string;
  answer: string;
  /** The picked option; empty for a skipped question. */
  userSelectAnswer: string;
  /** When it was picked. */
  createTime?: number;
};

export type QuizSubmission = {
  userAttamptedQuizData: QuizAnswer[];
} & Pick<QuizStartParams, 'date' | 'sessionId' | 'setnumber' | 'userId'>;

export function readResult(contents: unknown) {
  const result = readRecord<QuizResultSummary>(contents, ({ total_question }) => total_question);
  if (!result) throw new Error('No result');
  return result;
}

export type QuizReviewItem = {
  question: string;
  options: string[];
  /** The right option. */
  answer: string;
  /** The picked option; empty for a skipped question. */
  userAnswer: string;
};

export const readReview = (contents: unknown) =>
  readList<QuizReviewItem>(contents, ({ question }) => question, ['options']).map(
    ({ options, answer, userAnswer, ...item }) => ({
      ...item,
      options: readOptions(options),
      answer: readText(answer),
      userAnswer: readText(userAnswer),
    }),
  );
