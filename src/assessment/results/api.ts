import { ask, askForAny } from '@/core/api/ask';
import { contentOf, listIn, readList, readPlainList, readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { StoredQuestion } from '../form/records';
import type { AppearedRow, AssessmentDetail, AttemptedQuestion, Option } from './records';

/** Questions with those of their options that can be shown. */
export const readQuestions = <Question extends { id: string; options: Option[]; attachment?: unknown }>(
  contents: unknown,
) =>
  readList<Question>(contents, ({ id }) => id, ['options', 'attachment']).map((question) => ({
    ...question,
    options: readPlainList<Option>(listIn(question.options), ({ id }) => id !== undefined),
  }));

/** An assessment with its questions and their right options. */
export const getAssignmentDetails = ask(
  (assignmentId: string | undefined, userId: string | undefined) => ({
    url: Apis.GetAssignmentDetails(assignmentId, userId),
    credentials: true,
  }),
  (contents) => {
    const detail = readRecord<AssessmentDetail>(contents);
    return detail && { ...detail, questionResponseList: readQuestions<StoredQuestion>(detail.questionResponseList) };
  },
);

type Attempt = { assignmentId: string | undefined; userId: string | undefined };

/** How a candidate answered an assessment. */
export const assignmentCompleteQuestionList = ask(
  (attempt: Attempt) => ({ url: Apis.AssignmentCompleteQuestionList(attempt) }),
  (contents) => readQuestions<AttemptedQuestion>(contents),
);

type AppearedSearch = {
  instituteId: string | undefined;
  assignmentId: string | undefined;
  /** A part of the name. */
  username: string | undefined;
  studentClass: string | undefined;
};

const nothingCounted = { right: 0, wrong: 0, skipped: 0, marks: 0 };

/** The first ten who appeared in an assessment. */
export const getAssignmentWiseStudentList = askForAny(
  (search: AppearedSearch) => ({ url: Apis.GetAssignmentWiseStudentList({ ...search, page: 0, size: 10 }) }),
  (contents) =>
    readList<AppearedRow>(contentOf(contents), (row) => row.assignmentSubmitId, ['attachment']).map((row) => ({
      ...nothingCounted,
      ...row,
    })),
);
