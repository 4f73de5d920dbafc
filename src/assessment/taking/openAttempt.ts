import type { AttemptStart } from '@/core/navigation/routes';
import { auth_service } from '@/core/session';
import { getStudentAssessQuestionList } from './api';
import { keptAttempts } from './keptAttempts';
import type { Attempt } from './rules';

/** An attempt that nobody has seen a question of. */
export const newAttempt = (start: AttemptStart, userId: string): Attempt => ({
  ...start,
  userId,
  questions: [],
  picks: {},
  passed: 0,
  isOver: false,
});

/** The attempt with its questions, and with the answers that were given before the app was closed. */
export async function openAttempt(start: AttemptStart): Promise<Attempt> {
  const user = await auth_service.getUserDetails();
  const userId = user?.userId ?? '';
  const kept = await keptAttempts.find({ userId, assignmentId: start.assignmentId });
  const attempt = kept?.assignmentSubmitId === start.assignmentSubmitId ? kept : newAttempt(start, userId);
  if (attempt.questions.length > 0) return attempt;
  const questions = await getStudentAssessQuestionList(start.assignmentId);
  if (questions.length === 0) throw new Error('No questions');
  return { ...attempt, questions };
}
