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
import type { Identity } from './identity';
import type { UserDetails } from './records';

const teacher: UserDetails = { type: 'FACULTY', id: 'entry', userId: 'account', instituteId: 'school' };
const switched: Identity = {
  user: { type: 'FACULTY', userId: 'account' },
  previousUser: { userId: 'before', instituteId: 'earlier school' },
};
const school: UserDetails = { type: 'INSTITUTE', id: 'entry', userId: 'school account', instituteId: 'own' };

test.each<[string, (identity: Identity, facultyId?: string) => string | undefined, (string | undefined)[]]>([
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
  const identities = [{ user: teacher, previousUser: null }, switched, { user: school, previousUser: null }];
  expect(identities.map((identity) => idOf(identity, 'author'))).toEqual(ids);
});
