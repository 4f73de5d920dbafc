import {
  assessmentFacultyId,
  assessmentInstituteId,
  assessmentReaderId,
  assessmentViewerId,
  curriculumInstituteId,
  formInstituteId,
  listedInstituteId,
  resultsInstituteId,
  teachingFacultyId,
} from './assessmentIds';
import type { UserDetails } from './records';
import type { StoredSession } from './storedSession';

const teacher: UserDetails = { type: 'FACULTY', id: 'entry', userId: 'account', instituteId: 'school' };
const switched: StoredSession = {
  user: { type: 'FACULTY', userId: 'account' },
  previousUser: { userId: 'before', instituteId: 'earlier school' },
};
const school: UserDetails = { type: 'INSTITUTE', id: 'entry', userId: 'school account', instituteId: 'own' };

test.each<[string, (session: StoredSession, facultyId?: string) => string | undefined, (string | undefined)[]]>([
  // rule, for [faculty, one after a switch of profiles, a school]
  ['whose classes', teachingFacultyId, ['entry', 'account', 'author']],
  ['whose assessment', assessmentFacultyId, ['account', 'account', 'author']],
  ['saved for', assessmentInstituteId, ['school', 'earlier school', 'school account']],
  ['whose settings', formInstituteId, ['school', 'account', 'own']],
  ['who reads', assessmentReaderId, ['entry', 'account', 'entry']],
  ['whose results', resultsInstituteId, ['school', 'account', 'own']],
  ['whose list', listedInstituteId, ['school', undefined, 'school account']],
  ['whose curriculum', curriculumInstituteId, ['entry', 'account', 'entry']],
  ['who looks', assessmentViewerId, ['account', 'account', 'school account']],
])('%s', (_, idOf, ids) => {
  const sessions = [{ user: teacher, previousUser: null }, switched, { user: school, previousUser: null }];
  expect(sessions.map((session) => idOf(session, 'author'))).toEqual(ids);
});
