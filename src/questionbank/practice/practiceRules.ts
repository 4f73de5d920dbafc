import type { UserDetails } from '@/core/session';
import { convertToClass } from '@/core/text/classes';
import type { McqAnswer, McqQuestion, PracticeReader } from './records';

/** The classes that somebody practises before choosing one: a student the own class, where there are questions for it. */
export function startClasses(user: UserDetails | null | undefined, offered: readonly string[]) {
  const own = user?.type === 'CANDIDATE' && convertToClass(user.studentClass);
  const found = offered.filter((name) => convertToClass(name) === own);
  return found.length > 0 ? found : offered;
}

/** The chosen names after a press on one. The last one stays. */
export function toggledKeepingOne(offered: readonly string[], chosen: readonly string[], name: string) {
  const next = offered.filter((each) => chosen.includes(each) !== (each === name));
  return next.length > 0 ? next : chosen;
}

/** What is sent for an answer; `chosen` counts from 1. */
export const answerTo = (
  question: McqQuestion,
  { userId, instituteId }: PracticeReader,
  chosen: number,
): McqAnswer => ({
  className: question.className,
  instituteId,
  questionId: question.questionId,
  questionInstituteRefId: question.questionInstituteRefId ?? null,
  questionLevel: question.questionBankLevel ?? null,
  subjectName: question.subjectName,
  topicName: question.topicName,
  userId,
  userSelectAnswer: chosen,
});
