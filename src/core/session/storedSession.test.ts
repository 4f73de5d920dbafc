import type { CustomUrlProfile } from '@/core/records/profiles';
import type { UserDetails } from './records';
import {
  actingInstituteId,
  actingUserId,
  classOf,
  linkedQuizUserId,
  quizCategoriesUserId,
  quizSettingsUserId,
  quizUserId,
  signedInAccount,
} from './storedSession';

const individual: UserDetails = { type: 'INDIVIDUAL', userId: 'individual' };
const student: UserDetails = { type: 'CANDIDATE', userId: 'student', instituteId: 'school' };
const institute: UserDetails = { type: 'INSTITUTE', userId: 'owner', id: 'school', adminId: null };
const administrator: UserDetails = { ...institute, adminId: 'admin', instituteId: 'other' };
const { adminId: _, ...withoutAdminId } = institute;

test.each<[string, UserDetails | null, UserDetails | null, (string | undefined)[]]>([
  // who, stored user, previous user, [acting user, institute, signed-in account]
  ['nobody', null, null, [undefined, undefined, undefined]],
  ['a student', student, null, ['student', 'school', 'student']],
  ['an individual as a student', student, individual, ['student', 'school', 'individual']],
  ['an empty previous user', student, {}, ['student', 'school', 'student']],
  ['an institute', institute, null, ['school', 'school', 'owner']],
  ['an administrator of an institute', administrator, individual, ['individual', 'school', 'individual']],
  ['an institute without the field adminId', withoutAdminId, null, ['school', 'school', 'owner']],
])('%s', (_, user, previousUser, expected) => {
  const session = { user, previousUser };
  expect([actingUserId(session), actingInstituteId(session), signedInAccount(session)?.userId]).toEqual(expected);
  expect(actingInstituteId(session, true)).toBeNull();
});

const linked: CustomUrlProfile = { userId: 'own', candidateId: 'candidate', studentList: [{ userId: 'linked' }] };

test.each<[string, CustomUrlProfile | null, string | undefined, string | undefined]>([
  // profile, who takes the daily quiz, who takes the quiz from the audio player
  ['no profile', null, '', undefined],
  ['an individual with a student profile', { ...linked, type: 'INDIVIDUAL' }, 'linked', 'linked'],
  ['an individual without one', { ...linked, studentList: [] }, 'own', 'own'],
  ['an institute', { ...linked, type: 'INSTITUTE' }, 'candidate', 'linked'],
  ['faculty by its user type', { ...linked, userType: 'FACULTY' }, 'candidate', 'linked'],
  ['an institute that has just signed in', { type: 'INSTITUTE', customUrl: 'x' }, undefined, undefined],
])('quiz of %s', (_, profile, daily, fromAudio) => {
  expect([quizUserId(profile), linkedQuizUserId(profile)]).toEqual([daily, fromAudio]);
});

test('only an individual who reads as a student is counted in a class', () => {
  const school = { studentClass: '8', instituteId: 'school' };
  const profile: CustomUrlProfile = { studentList: [{ type: 'CANDIDATE', ...school }] };
  expect(classOf(individual, profile)).toEqual(school);
  expect(classOf(student, profile)).toEqual({});
  expect(classOf(individual, { studentList: [] })).toEqual({});
});

const parent: UserDetails = { type: 'INDIVIDUAL', userId: 'acting', studentList: [{ userId: 'student' }] };

test.each<[string, UserDetails | null, UserDetails | null, CustomUrlProfile | null, (string | undefined)[]]>([
  // who, stored user, previous user, profile, whose quiz is [set up, shown with its categories]
  ['an account as itself', parent, null, linked, ['linked', 'linked']],
  ['an account without a profile', individual, null, null, ['', undefined]],
  ['a student', student, individual, linked, ['student', 'student']],
  ['a student without an id', { type: 'CANDIDATE' }, individual, linked, ['device', 'device']],
  ['a profile with students', parent, individual, linked, ['student', 'student']],
  ['a profile without students', { ...parent, studentList: [] }, individual, linked, ['acting', 'linked']],
])('quiz settings of %s', (_, user, previousUser, profile, expected) => {
  const known = [profile, { user, previousUser }, 'device'] as const;
  expect([quizSettingsUserId(...known), quizCategoriesUserId(...known)]).toEqual(expected);
});
