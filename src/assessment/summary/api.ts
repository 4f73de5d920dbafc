import { ask, askForAny } from '@/core/api/ask';
import { contentOf, listIn, readList, readPlainList, readRecord, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readTeaching, type Subject } from '@/school/faculty/api';
import type { CandidateResultRow, ListedAssessment } from './records';

type Filter = { instituteId: string | undefined; studentClass: string; subjectId: string };

const firstPage = { page: 0, size: 100 };

const readAssessments = (contents: unknown) =>
  readList<ListedAssessment>(contentOf(contents), ({ id, assignmentStatus }) => id && assignmentStatus, [
    'subject',
    'categories',
    'studentClass',
    'faculty',
  ]).map((item) => ({
    ...item,
    categories: readTexts(listIn(item.categories)),
    studentClass: readTexts(listIn(item.studentClass)),
  }));

/** Those of one faculty member. */
export const getAssessmentList = askForAny(
  (filter: Filter & { facultyId: string | undefined }) => ({
    url: Apis.GetAssignmentList({ ...filter, ...firstPage }),
    credentials: true,
  }),
  readAssessments,
);

/** Those of a whole school, or of those in it whose name has `facultyName` in it. */
export const getInsAssessmentList = askForAny(
  (filter: Filter & { facultyName: string }) => ({
    url: Apis.GetInsAssignmentList({ ...filter, ...firstPage, facultyId: undefined }),
    credentials: true,
  }),
  readAssessments,
);

/** The results of a school's candidates, by a part of their name. */
export const getStudentList = askForAny(
  (search: { username: string; instituteId: string | undefined }) => ({
    url: Apis.GetStudentList({ ...search, ...firstPage }),
    credentials: true,
  }),
  (contents) => readList<CandidateResultRow>(contentOf(contents), ({ id, userId }) => id && userId, ['attachment']),
);

/** The letters that begin the names of a school's assessments; empty while it has chosen none. */
export const getAssignmentPrefix = ask(
  (instituteId: string | undefined) => ({ url: Apis.GetAssignmentPrefix(instituteId), credentials: true }),
  (contents) => (typeof contents === 'string' ? contents : ''),
);

type Author = {
  subjects?: unknown;
  classSectionSubjectList?: unknown;
  assessementCreateFromNewsletter?: boolean;
  facultyStatus?: string;
};

/** What a faculty member teaches, and may do. */
export const getAuthor = ask(
  (facultyId: string | undefined) => ({ url: Apis.GetFacultyDataByInstitudeId(facultyId), credentials: true }),
  (contents) => {
    const author = readRecord<Author>(contents);
    return {
      entries: readTeaching(author?.classSectionSubjectList),
      subjects: readPlainList<Subject>(author?.subjects, ({ id, name }) => id && name),
      writesNews: author?.assessementCreateFromNewsletter === true,
      hasLeft: author?.facultyStatus === 'INACTIVE',
    };
  },
);
