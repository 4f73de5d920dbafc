import { getReviewQuizList, submitUserAttamtedQuizData } from '../api';
import type { QuizSubmission } from './records';
import { isReviewOf, resultOf } from './rules';

/** Sends a quiz, also again: where it had arrived before and only the reply was lost, the review tells the result. */
export async function handIn(submission: QuizSubmission) {
  try {
    return await submitUserAttamtedQuizData(submission);
  } catch (problem) {
    const review = await getReviewQuizList({ sessionId: submission.sessionId }).catch(() => []);
    if (!isReviewOf(review, submission)) throw problem;
    return resultOf(review);
  }
}
