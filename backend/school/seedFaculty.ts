import { accounts, profiles } from '../data/accounts';
import { type FacultyData, facultyData } from '../data/school/faculty';
import { type FacultyMember, permissionsOf } from './faculty';
import { findSubject } from './fields';
import { earlierPeriods } from './history';

function fromData(
  { name, classes, subjects, standing = 'Active', since, may }: FacultyData,
  index: number,
): FacultyMember {
  const [firstName = '', lastName = ''] = name.split(' ');
  const key = name.toLowerCase().replace(' ', '-');
  const classSectionSubjectList = Object.entries(classes).map(([studentClass, sections]) => ({
    studentClass,
    sectionType: sections.split(' '),
    subjects: subjects.map((subject) => findSubject(`subject-${subject}`)),
  }));
  return {
    ...permissionsOf(may),
    id: `faculty-${key}`,
    userId: `user-${key}`,
    instituteId: accounts.institute.user.id,
    firstName,
    lastName,
    email: `${key.replace('-', '.')}@riverbend.example`,
    mobile: String(9812300100 + index * 37),
    countryCode: '91',
    classSectionSubjectList,
    standing,
    history: since ? earlierPeriods(since, classSectionSubjectList, standing !== 'Active') : [],
  };
}

/** The demo accounts that teach, at any school, and the other teachers of Riverbend School. */
export const seedFaculty = (): FacultyMember[] => [
  ...profiles.faculty.map((profile) => ({
    ...permissionsOf(['CREATE', 'NEWS']),
    id: profile.id,
    userId: profile.userId,
    instituteId: profile.instituteId,
    firstName: profile.firstName ?? '',
    lastName: profile.lastName ?? '',
    email: profile.email,
    mobile: profile.mobile,
    countryCode: profile.countryCode,
    classSectionSubjectList: profile.classSectionSubjectList,
    standing: 'Active' as const,
    history: earlierPeriods(2022, profile.classSectionSubjectList, false),
  })),
  ...facultyData.map(fromData),
];
