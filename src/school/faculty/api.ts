import { readOpenPage, readPage } from '@/community/readPage';
import { ask, askForAny, askToDelete } from '@/core/api/ask';
import { listIn, readList, readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { Search } from '../SearchBar';

export type Subject = { id: string; name: string };

/** What somebody teaches in one class. */
export type Teaching = { studentClass: string; sectionType: string[]; subjects: Subject[] };

/** Of the permissions that are lists, only the first entry counts. */
type Permissions = {
  questionBankPermissions: string[];
  visibilityPermissions: string[];
  assessementCreateFromNewsletter?: boolean;
};

export type FacultyMember = Permissions & {
  id: string;
  name: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  mobile?: string | number;
  countryCode?: string | number;
  attachment?: { attachmentUrl?: string };
  classSectionSubjectList: Teaching[];
  /** Of all classes. */
  subjectsList: Subject[];
  /** In words, as "Request Sent"; `deleted` holds over it. */
  status?: string;
  deleted?: boolean;
};

/** A time in which somebody taught the same; the present one has no end. */
export type FacultyPeriod = {
  id: string;
  startDate?: string;
  endDate?: string;
  classSectionSubjectList: Teaching[];
};

const readSubjects = (contents: unknown) => readPlainList<Subject>(listIn(contents), ({ id }) => id);

export const readTeaching = (contents: unknown) =>
  readList<Teaching>(listIn(contents), ({ studentClass }) => studentClass, ['sectionType', 'subjects']).map(
    (teaching) => ({
      ...teaching,
      sectionType: readTexts(listIn(teaching.sectionType)),
      subjects: readSubjects(teaching.subjects),
    }),
  );

const readMembers = (contents: unknown) =>
  readList<FacultyMember>(contents, ({ id }) => id, [
    'attachment',
    'classSectionSubjectList',
    'subjectsList',
    'questionBankPermissions',
    'visibilityPermissions',
  ]).map((member) => ({
    ...member,
    name: member.name ?? `${member.firstName ?? ''} ${member.lastName ?? ''}`.trim(),
    classSectionSubjectList: readTeaching(member.classSectionSubjectList),
    subjectsList: readSubjects(member.subjectsList),
    questionBankPermissions: readTexts(listIn(member.questionBankPermissions)),
    visibilityPermissions: readTexts(listIn(member.visibilityPermissions)),
  }));

/** The largest faculty that is shown. */
const EVERYBODY = 150;

export const getFacultyList = askForAny(
  (instituteId: string | undefined, { by, text }: Search) => ({
    url: Apis.GetFacultyList({ searchType: by, searchQuery: text, instituteId, page: 0, size: EVERYBODY }),
    credentials: true,
  }),
  (contents) => readPage(contents, readMembers).items,
);

type SentTeaching = { studentClass: string; sectionType: readonly string[]; subjectIds: readonly string[] };

type FacultyRequest = {
  instituteId: string | undefined;
  email: string | undefined;
  firstName: string | undefined;
  lastName: string | undefined;
  mobile: string | number | undefined;
  countryCode: string | number | undefined;
  classSectionSubjectList: readonly SentTeaching[];
};

/** Also invites again who was a member before; the permissions are left out then. */
export const createFaculty = ask((member: FacultyRequest & (Permissions | { subjectId: readonly string[] })) => ({
  method: 'POST',
  url: Apis.CreateFaculty,
  success: 201,
  body: member,
  credentials: true,
}));

export const editFaculty = ask((member: FacultyRequest & Permissions & { facultyId: string }) => ({
  method: 'POST',
  url: Apis.EditFaculty,
  success: 202,
  body: member,
  credentials: true,
}));

export const removeFaculty = askToDelete((member: { facultyId: string; instituteId: string | undefined }) => ({
  method: 'POST',
  url: Apis.FacultyRemove,
  success: 201,
  body: member,
  credentials: true,
}));

export const GetFacultyHistoryList = askForAny(
  (facultyId: string, page: number) => ({
    url: Apis.GetFacultyHistoryListApi({ facultyId, page, size: 100 }),
    credentials: true,
  }),
  (contents) =>
    readOpenPage(contents, (items) =>
      readList<FacultyPeriod>(items, ({ id }) => id, ['classSectionSubjectList']).map((period) => ({
        ...period,
        classSectionSubjectList: readTeaching(period.classSectionSubjectList),
      })),
    ),
);
