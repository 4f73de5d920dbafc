import { transformClassName } from '@/core/text/classes';
import { countryOf } from '@/ui/contact/countryListJson';
import type { Choice } from '@/ui/form/ChoiceField';
import { noPerson, type Person, type PersonValues, personErrors, personOf, personRequest } from '../person/personRules';
import type { FacultyMember } from './api';
import { type ClassRow, rowsOf, sentClasses } from './classes/classRows';

export type FacultyValues = PersonValues & { rows: readonly ClassRow[] };

/** What a school lets somebody do. */
export type FacultyRights = { newsAssessments: boolean; questionBank: boolean; globalVisibility: boolean };

export const usualRights: FacultyRights = { newsAssessments: false, questionBank: false, globalVisibility: true };

export const noFaculty: FacultyValues = { ...noPerson, rows: [] };

export const rightsOf = (member: FacultyMember): FacultyRights => ({
  newsAssessments: member.assessementCreateFromNewsletter ?? false,
  questionBank: member.questionBankPermissions[0] === 'CREATE',
  globalVisibility: member.visibilityPermissions[0] === 'GLOBAL',
});

export const facultyValues = (member: FacultyMember, classes: readonly Choice[]): FacultyValues => ({
  ...noPerson,
  email: member.email ?? '',
  firstName: member.firstName ?? '',
  lastName: member.lastName ?? '',
  mobile: String(member.mobile || ''),
  country: countryOf(String(member.countryCode ?? '')),
  rows: rowsOf(member.classSectionSubjectList, classes),
});

/** Of what a school may change about somebody who is there already. */
export const teachingErrors = ({ rows }: FacultyValues) => ({
  rows: rows.length > 0 ? '' : 'Please add at least one class, section and subject',
});

export const facultyErrors = (values: FacultyValues) => ({
  ...personErrors(personOf(values), 'your '),
  ...teachingErrors(values),
});

const permissions = ({ newsAssessments, questionBank, globalVisibility }: FacultyRights) => ({
  questionBankPermissions: [questionBank ? 'CREATE' : 'NONE'],
  visibilityPermissions: [questionBank && globalVisibility ? 'GLOBAL' : 'PRIVATE'],
  assessementCreateFromNewsletter: newsAssessments,
});

/** The backend keeps names with a small first letter. */
const toCamelCase = (name = '') => name.charAt(0).toLowerCase() + name.slice(1);

export const newFaculty = (instituteId: string, person: Person, rows: readonly ClassRow[], rights: FacultyRights) => ({
  ...personRequest(person),
  instituteId,
  firstName: toCamelCase(person.firstName),
  lastName: toCamelCase(person.lastName),
  classSectionSubjectList: sentClasses(rows),
  ...permissions(rights),
});

export const changedFaculty = (
  instituteId: string | undefined,
  member: FacultyMember,
  rows: readonly ClassRow[],
  rights: FacultyRights,
) => ({
  instituteId,
  facultyId: member.id,
  email: member.email ?? '',
  firstName: toCamelCase(member.firstName),
  lastName: toCamelCase(member.lastName),
  mobile: String(member.mobile ?? ''),
  countryCode: String(member.countryCode ?? ''),
  classSectionSubjectList: sentClasses(rows),
  ...permissions(rights),
});

/** Asks somebody again who was a member before. */
export const returningFaculty = (instituteId: string | undefined, member: FacultyMember) => ({
  instituteId,
  mobile: member.mobile,
  countryCode: member.countryCode,
  email: member.email,
  firstName: member.firstName,
  lastName: member.lastName,
  subjectId: member.subjectsList.map(({ id }) => id),
  classSectionSubjectList: member.classSectionSubjectList.map(({ studentClass, sectionType, subjects }) => ({
    studentClass,
    sectionType,
    subjectIds: subjects.map(({ id }) => id),
  })),
});

/** "5A, 5B, ELEVENNA". */
export const classesTaught = ({ classSectionSubjectList }: FacultyMember) =>
  classSectionSubjectList
    .flatMap(({ studentClass, sectionType }) =>
      sectionType.map((section) => `${transformClassName(studentClass)}${section}`),
    )
    .join(', ');
