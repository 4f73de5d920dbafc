import { askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { listIn, readCount, readList, readOptions, readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { RecommendationReply } from '@/core/api/replies';
import { classRank } from '@/core/text/classes';
import type { AttemptedMcq, AttemptedMcqFilter, McqAnswer, McqQuestion, McqScore, PracticeReader } from './records';

/** A class, subject or topic is the name of one, several, or "ALL". */
type Names = string | readonly string[];

/** The classes that somebody can practise, from the lowest on. */
export const getQuestionBankFilter = askForAny(
  (userId: string | undefined) => ({ url: Apis.GetMcqFilter({ userId }), credentials: true }),
  (contents) => {
    const [filter] = readList<{ className: unknown }>(contents, () => true, ['className']);
    return readTexts(listIn(filter?.className))
      .map((name) => name.toUpperCase())
      .sort((one, other) => classRank(one) - classRank(other));
  },
);

export const getQuestionBankTopicByClass = askForAny(
  (filter: PracticeReader & { className: Names; subject: Names }) => ({
    url: Apis.GetQuestionBankTopicByClass(filter),
    credentials: true,
  }),
  readTexts,
);

const withOptions = <Question extends { options: unknown }>(question: Question) => ({
  ...question,
  options: readOptions(question.options),
});

/** The first hundred questions. */
export const getMcqFilterList = askForAny(
  (filter: PracticeReader & { className: Names; subject: Names; topic: Names; facultyId: string }) => ({
    url: Apis.GetMcqFilterList({ ...filter, page: 0, size: 100 }),
    credentials: true,
  }),
  (contents) => readList<McqQuestion>(contents, ({ id, questionId }) => id && questionId, ['options']).map(withOptions),
);

/** `answer` is the right option, counted from 1. */
export const postMcqData = call<[answer: McqAnswer], RecommendationReply<string> & { answer?: number }>((answer) => ({
  method: 'POST',
  url: Apis.PostMcqData,
  body: answer,
  credentials: true,
}));

export const getScore = askForAny(
  (userId: string | undefined) => ({ url: Apis.GetScore({ userId }), credentials: true }),
  (contents): McqScore => readPlainList<McqScore>(contents, () => true)[0] ?? {},
);

export const getUserAttmptedQuestionCount = askForAny(
  (userId: string | undefined) => ({ url: Apis.UserAttmptedQuestionCount({ userId }), credentials: true }),
  readCount,
);

/** The latest 150 answers, and the classes and subjects that there are answers in. */
export const attemptedQuestionList = askForAny(
  (filter: { userId: string | undefined; className: string; subjectName: string }) => ({
    url: Apis.GetAttemptedQuestion(filter),
    credentials: true,
  }),
  (contents) => {
    const [found] = readList<{ filter_data: unknown; attempt_questions: unknown }>(contents, () => true, [
      'filter_data',
      'attempt_questions',
    ]);
    return {
      groups: readPlainList<AttemptedMcqFilter>(listIn(found?.filter_data), ({ className }) => className),
      questions: readList<AttemptedMcq>(listIn(found?.attempt_questions), ({ _id }) => _id, ['options']).map(
        withOptions,
      ),
    };
  },
);
