import { randomUUID } from 'node:crypto';
import { refuse } from '../replies';
import { required } from '../requests';
import { type Assessment, secondsOf, statusAt } from './assessment';
import type { Clock } from './clock';
import { type Answers, mark } from './marking';

export type Attempt = {
  id: string;
  assessmentId: string;
  userId: string;
  startTime: number;
  /** None while the candidate is still at it. */
  submitTime?: number;
  answers: Answers;
};

export type Book = ReturnType<typeof createBook>;

/** An answer may have been on its way when the time ran out, or have waited for the network. */
const GRACE = 5 * 60 * 1000;

/** All assessments, and who has taken them. */
export function createBook(clock: Clock) {
  const assessments: Assessment[] = [];
  const attempts: Attempt[] = [];
  const find = (id: string | undefined, name = 'assignmentId') =>
    assessments.find((each) => each.id === required(id, name)) ?? refuse(404, 'No such assessment');
  const attemptOf = ({ id }: Assessment, userId: string) =>
    attempts.find((each) => each.assessmentId === id && each.userId === userId);

  return {
    clock,
    assessments,
    attempts,
    find,
    attemptOf,
    status: (assessment: Assessment) => statusAt(clock.now(), assessment),
    appearedIn: ({ id }: Assessment) => attempts.filter((each) => each.assessmentId === id && each.submitTime),
    begin(assessment: Assessment, userId: string) {
      if (attemptOf(assessment, userId)) refuse(409, 'Already attempted');
      const attempt = { id: randomUUID(), assessmentId: assessment.id, userId, startTime: clock.now(), answers: {} };
      attempts.push(attempt);
      return attempt;
    },
    /** Whoever began in time may finish, also past the end of the assessment. */
    isOver(assessment: Assessment, { startTime }: Attempt) {
      const end = startTime + secondsOf(assessment.duration) * 1000 + GRACE;
      return clock.now() > Math.max(end, assessment.endDate);
    },
    resultOf(assessment: Assessment, attempt: Attempt | undefined) {
      if (!attempt?.submitTime) return { right: 0, wrong: 0, skipped: 0, marks: 0, percent: 0 };
      return mark(assessment, attempt.answers);
    },
  };
}
