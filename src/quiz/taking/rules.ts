import type { QuizResultSummary, QuizStartParams } from '@/core/records/quiz';
import type { QuizQuestion, QuizReviewItem, QuizSubmission } from './records';

/** By the question's place. */
export type Picks = Record<number, { userSelectAnswer: string; createTime: number }>;

export const submissionOf = (
  { userId, date, setnumber, sessionId }: QuizStartParams,
  questions: QuizQuestion[],
  picks: Picks,
): QuizSubmission => ({
  userId,
  userAttamptedQuizData: questions.map(({ _id, answer }, place) => ({
    _id,
    answer,
    userSelectAnswer: '',
    ...picks[place],
  })),
  date,
  setnumber,
  sessionId,
});

export function markOf({ answer, userAnswer }: Pick<QuizReviewItem, 'answer' | 'userAnswer'>) {
  if (userAnswer === '') return 'skipped';
  return userAnswer === answer ? 'right' : 'wrong';
}

/** Whether a review tells of the very answers that were sent. */
export const isReviewOf = (review: QuizReviewItem[], { userAttamptedQuizData: sent }: QuizSubmission) =>
  review.length === sent.length &&
  review.every(({ userAnswer }, place) => userAnswer === sent[place]?.userSelectAnswer);

/** The result as far as a review tells it: the coins have been credited, but their number is not in it. */
export function resultOf(review: QuizReviewItem[]): QuizResultSummary {
  const count = (mark: string) => review.filter((item) => markOf(item) === mark).length;
  return {
    percentage: Math.round((100 * count('right')) / review.length),
    total_question: review.length,
    correctAnswer: count('right'),
    incorrectAnswer: count('wrong'),
    skipped: count('skipped'),
    coins: 0,
  };
}
