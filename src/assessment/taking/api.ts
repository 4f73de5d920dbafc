import { ask, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { contentOf, listIn, readList, readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';
import type { Assessment, CandidateOption, CandidateQuestion } from './records';
import type { AssessmentSubmission } from './rules';

type ListRequest = { instituteId: string | undefined; userId: string | undefined; subjectId: string };

const firstPage = { page: 0, size: 100 };

const readAssessments = (contents: unknown) =>
  readList<Assessment>(contentOf(contents), ({ id, assignmentStatus }) => Boolean(id && assignmentStatus), [
    'attachment',
    'subject',
    'assignmentTime',
  ]);

export const getStudentAssessmentList = askForAny(
  (request: ListRequest) => ({ url: Apis.GetStudentAssignmentList({ ...request, ...firstPage }), credentials: true }),
  readAssessments,
);

/** For a candidate who has left the school. */
export const getInactiveStudentAssessmentList = askForAny(
  (request: ListRequest) => ({
    url: Apis.GetInactiveStudentAssignmentList({ ...request, ...firstPage }),
    credentials: true,
  }),
  readAssessments,
);

/** Whether the school wants to see the candidate's face during an attempt. */
export const getInstituteFaceRecognitionStatus = ask(
  (instituteId: string | undefined) => ({
    url: Apis.GetInstituteFaceRecognitionStatus(instituteId),
    credentials: true,
  }),
  Boolean,
  ({ message }) => message === 'Success!',
);

/** Whether the candidate's face is known. */
export const getFaceRecognitionState = ask(
  (userId: string | undefined) => ({ url: Apis.GetFaceRecognitionState(userId), credentials: true }),
  Boolean,
  ({ status }) => status === 200,
);

type AttemptInitiation = { assignmentId: string; instituteId: string | undefined; userId: string };

/** Opens the candidate's one attempt: "201 CREATED" carries its id. Throws when no reply came. */
export const initiateAssignment = call<[AttemptInitiation], ApiEnvelope<string>>(
  (body) => ({ method: 'POST', url: Apis.InitiateAssignment, body, credentials: true }),
  { unanswered: 'throws' },
);

export const getStudentAssessQuestionList = ask(
  (assignmentId: string) => ({ url: Apis.GetStudentQuestionList(assignmentId), credentials: true }),
  (contents) =>
    readList<CandidateQuestion>(contents, ({ id, questionText }) => id && questionText, ['options']).map(
      (question) => ({
        ...question,
        options: readPlainList<CandidateOption>(listIn(question.options), ({ id }) => id !== undefined),
      }),
    ),
);

/** "202 ACCEPTED" is a success. Throws when no reply came. */
export const submitAssessment = call<[AssessmentSubmission], ApiEnvelope>(
  (body) => ({ method: 'POST', url: Apis.SubmitAssessment, body, credentials: true }),
  { keepErrors: true, unanswered: 'throws' },
);
