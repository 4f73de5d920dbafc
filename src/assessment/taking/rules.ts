import type { AttemptStart } from '@/core/navigation/routes';
import type { CandidateOption, CandidateQuestion } from './records';

/** An attempt as it is kept on the device until the backend has it. */
export type Attempt = AttemptStart & {
  userId: string;
  /** None until they have been loaded. */
  questions: CandidateQuestion[];
  /** The chosen options, by the question's place. */
  picks: Record<number, CandidateOption>;
  /** Milliseconds that had passed of its time at `savedAt`; nothing before the questions were shown. */
  passed: number;
  savedAt?: number;
  /** The time is up: the answers stay as they are. */
  isOver: boolean;
  /** When the assessment closes, in epoch milliseconds. */
  closesAt?: number;
  /** Why the backend does not take the answers. They are kept until the candidate has read it. */
  refusal?: string;
};

export type AssessmentSubmission = {
  userId: string;
  questionAttempt: { questionId: string; userAnswer: string; option: CandidateOption['id'] }[];
  assignmentId: string;
  assignmentSubmitId: string;
};

export const secondsOf = ({ hours = 0, minutes = 0, seconds = 0 }: AttemptStart['assignmentTime'] = {}) =>
  hours * 3600 + minutes * 60 + seconds;

/** The clock goes on while the app is closed. A date that was set back meanwhile gives no time back. */
export const passedOf = ({ passed, savedAt }: Attempt) =>
  savedAt === undefined ? 0 : passed + Math.max(0, Date.now() - savedAt);

export const endOf = (attempt: Attempt) => Date.now() + secondsOf(attempt.assignmentTime) * 1000 - passedOf(attempt);

/** Without a duration an attempt has no end. */
export function hasEnded(attempt: Attempt) {
  const limit = secondsOf(attempt.assignmentTime) * 1000;
  return attempt.isOver || (limit > 0 && passedOf(attempt) >= limit);
}

/** Its questions never came, and the assessment has closed: there is nothing to go on with, and nothing to send. */
export const isMissed = ({ questions, closesAt = Number.POSITIVE_INFINITY }: Attempt) =>
  questions.length === 0 && Date.now() >= closesAt;

/** What is sent in the end. Questions without an answer are left out. */
export const submissionOf = ({
  userId,
  questions,
  picks,
  assignmentId,
  assignmentSubmitId,
}: Attempt): AssessmentSubmission => ({
  userId,
  questionAttempt: questions.flatMap(({ id }, place) => {
    const picked = picks[place];
    return picked ? [{ questionId: id, userAnswer: picked.question, option: picked.id }] : [];
  }),
  assignmentId,
  assignmentSubmitId,
});
