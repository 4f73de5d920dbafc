import { anyContentsOf, askForAny } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { isRecord, listIn, readCount, readList, readOptions, readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { PAGE_SIZE, pageOf } from '@/core/api/pageOf';
import type { RecommendationReply } from '@/core/api/replies';
import type { FacultyQuestionCountRow, FacultyRef, InstituteSummaryRow, QuestionSummaryRow } from './records';

/** "ALL" is every class, subject or teacher. */
type Filter = { instituteId: string | undefined; className: string; subject: string; page: number };

const readFaculty = (contents: unknown) =>
  readPlainList<FacultyRef>(listIn(contents), ({ userId, userName }) => userId && userName);

const readSummary = (contents: unknown) =>
  readList<InstituteSummaryRow>(contents, ({ className, subjectName }) => className && subjectName, [
    'facultyDetailsSet',
  ]).map((row) => ({
    ...row,
    facultyDetailsSet: readFaculty(row.facultyDetailsSet),
  }));

const askSummary = call<[filter: Filter], RecommendationReply & { downloadQuestionCount?: number }>((filter) => ({
  url: Apis.GetInsQuestionSummary({ ...filter, size: PAGE_SIZE }),
  credentials: true,
}));

/** What a school has, class by class; and how many files have been made of its questions. */
export async function getInsQuestionSummary(filter: Filter) {
  const reply = await askSummary(filter);
  return { ...pageOf(await anyContentsOf(reply), readSummary), fileCount: readCount(reply?.downloadQuestionCount) };
}

/** The classes that a school has questions for, and who wrote them. */
export const getQuestionBankClassSubList = askForAny(
  (instituteId: string | undefined) => ({ url: Apis.GetQuestionBankClassSubjectList(instituteId), credentials: true }),
  (contents) => {
    const [filters] = readList<{ classFilter?: unknown; facultyDetails?: unknown }>(contents, () => true, [
      'classFilter',
      'facultyDetails',
    ]);
    const [names] = listIn(filters?.facultyDetails);
    return {
      classes: readTexts(listIn(filters?.classFilter)),
      faculty: isRecord(names)
        ? readFaculty(Object.entries(names).map(([userId, userName]) => ({ userId, userName })))
        : [],
    };
  },
);

export const getInsFacultyQuestionCount = askForAny(
  (filter: Filter) => ({ url: Apis.GetInsFacultyQuestionCount({ ...filter, size: PAGE_SIZE }), credentials: true }),
  (contents) => pageOf(contents, (rows) => readPlainList<FacultyQuestionCountRow>(rows, ({ userId }) => userId)),
);

const readQuestions = (contents: unknown) =>
  readList<QuestionSummaryRow>(contents, () => true, ['options']).map((row) => ({
    ...row,
    options: readOptions(row.options),
    key: JSON.stringify([row.createTime, row.className, row.topicName, row.questionText, row.options]),
  }));

export const getInsFacultyQuestionDetails = askForAny(
  (filter: Filter & { facultyId: string | undefined }) => ({
    url: Apis.GetInsFacultyQuestionDetails({ ...filter, size: PAGE_SIZE }),
    credentials: true,
  }),
  (contents) => pageOf(contents, readQuestions),
);

/** What one teacher has written, class by class. */
export const getFacultySummary = askForAny(
  (teacher: { instituteId: string | undefined; facultyId: string | undefined; page: number }) => ({
    url: Apis.GetFacultySummary({ ...teacher, size: PAGE_SIZE }),
    credentials: true,
  }),
  (contents) => pageOf(contents, readSummary),
);

/** The classes that a teacher has written for, and the subjects in one of them. */
export const getFacultyClassSubject = askForAny(
  (teacher: { instituteId: string | undefined; facultyId: string | undefined; className: string }) => ({
    url: Apis.GetFacultyClassSubject(teacher),
    credentials: true,
  }),
  (contents) => {
    const [filters] = readList<{ all_class?: unknown; subjectFilter?: unknown }>(contents, () => true, [
      'all_class',
      'subjectFilter',
    ]);
    return { classes: readTexts(listIn(filters?.all_class)), subjects: readTexts(listIn(filters?.subjectFilter)) };
  },
);
