import {
  categoryReader,
  communityReaderId,
  contributionsInstituteId,
  contributorId,
  feedReaderId,
  forumInstituteId,
  forumKeeper,
  forumReaderId,
  libraryReaderId,
  moderatedInstituteId,
  ownPostsInstituteId,
  ownPostsUserId,
  permissionContact,
  postingContact,
  postListInstituteId,
  projectInstituteId,
  projectStarter,
  removedPostInstituteId,
  summaryInstituteId,
  viewerId,
} from './communityIds';
import type { UserDetails } from './records';

const student: UserDetails = { type: 'CANDIDATE', userId: 'student', id: 'entry', instituteId: 'school' };
const teacher: UserDetails = { type: 'FACULTY', userId: 'teacher', id: 'entry', instituteId: 'school' };
const newTeacher: UserDetails = { type: 'FACULTY', id: 'entry', instituteId: 'school' };
const institute: UserDetails = {
  type: 'INSTITUTE',
  userId: 'account',
  id: 'school',
  adminId: null,
  instituteId: 'own',
};
const administered: UserDetails = { type: 'INSTITUTE', id: 'school', adminId: 'admin', instituteId: 'own' };
const administeredAccount = { ...administered, userId: 'account' };
const person: UserDetails = { type: 'INDIVIDUAL', userId: 'person', mobile: '700', email: 'person@mail.example' };

test.each<[string, UserDetails, UserDetails | null, (string | undefined)[], (string | undefined)[]]>([
  // who, stored user, previous user,
  // users: [feed, own posts, full lists], institutes: [own posts, contributions, full lists]
  ['a student', student, person, ['student', 'student', 'student'], ['school', 'school', 'school']],
  ['a teacher', teacher, null, ['teacher', 'teacher', 'teacher'], ['school', 'school', 'teacher']],
  ['a teacher without account', newTeacher, null, [undefined, 'entry', 'entry'], ['entry', 'school', undefined]],
  ['an institute', institute, null, ['school', 'account', 'account'], ['school', 'own', 'account']],
  ['an administrator', administered, person, ['admin', 'person', 'person'], ['school', 'own', 'own']],
  [
    'an administrator of an institute with an account',
    administeredAccount,
    person,
    ['admin', 'account', 'person'],
    ['school', 'own', 'own'],
  ],
])('%s', (_, user, previousUser, users, institutes) => {
  const session = { user, previousUser };
  const instituteRules = [ownPostsInstituteId, contributionsInstituteId, postListInstituteId];

  expect([feedReaderId, ownPostsUserId, viewerId].map((idOf) => idOf(session))).toEqual(users);
  expect(instituteRules.map((idOf) => idOf(session, true))).toEqual(institutes);
  expect(instituteRules.map((idOf) => idOf(session, false))).toEqual([null, null, null]);
});

test('who acts for an institute posts with the own contact', () => {
  const school = { mobile: '800', email: 'school@mail.example' };
  const contactOf = (user: UserDetails) => postingContact({ user: { ...user, ...school }, previousUser: person });

  expect(contactOf(administered)).toEqual({ mobile: '700', email: 'person@mail.example' });
  expect(permissionContact({ user: { ...administered, ...school }, previousUser: person })).toEqual(school);
  expect(contactOf(institute)).toEqual(school);
  expect(contactOf(student)).toEqual(school);
  expect(postingContact({ user: student, previousUser: null })).toEqual({ mobile: 0, email: '' });
});

test.each<[string, UserDetails, (string | undefined)[]]>([
  // who, [institute, list, library]
  ['a student', student, ['school', 'student', 'student']],
  ['a teacher', teacher, ['school', 'teacher', 'entry']],
  ['an institute', institute, ['account', 'account', 'account']],
  ['an administrator', administeredAccount, ['school', 'admin', 'person']],
])('the forums and the library of %s', (_, user, ids) => {
  const session = { user, previousUser: person };

  expect([forumInstituteId(session, true), forumReaderId(session), libraryReaderId(session)]).toEqual(ids);
  expect(forumInstituteId(session, false)).toBeNull();
});

test('the communities of an institute are counted for its own account, else for whoever acts for it', () => {
  const readerOf = (user: UserDetails) => communityReaderId({ user, previousUser: { ...person, id: 'helper' } });

  expect([student, administeredAccount, administered].map(readerOf)).toEqual(['student', 'account', 'helper']);
});

test("a community's page is read as the first account to post as, else as the user", () => {
  const sessionOf = (user: UserDetails) => ({ user, previousUser: person });
  const accounts = [{ userId: 'first', instituteId: 'its school' }, { userId: 'second' }];

  expect(categoryReader(sessionOf(student), accounts, true)).toEqual({
    postRequestingUserId: 'first',
    instituteId: 'its school',
  });
  expect(categoryReader(sessionOf(student), accounts, false).instituteId).toBeNull();
  expect(categoryReader(sessionOf(student), [], true)).toEqual({
    postRequestingUserId: 'student',
    instituteId: null,
  });
  expect(categoryReader(sessionOf(administered), [], true).instituteId).toBe('own');
});

test('who looks after forums is asked by account and institute; an institute may only have the one id', () => {
  const keeperOf = (user: UserDetails) => Object.values(forumKeeper({ user, previousUser: person }));

  expect(keeperOf(newTeacher)).toEqual(['entry', 'school']);
  expect(keeperOf({ ...institute, instituteId: undefined })).toEqual(['account', 'account']);
});

test('projects are those of the own school, and outside its community those of nobody', () => {
  const schoolOf = (user: UserDetails | null, murmo = true) =>
    projectInstituteId({ user, previousUser: person }, murmo);

  expect([student, teacher, institute, administered].map((user) => schoolOf(user))).toEqual(Array(4).fill('school'));
  expect([schoolOf(student, false), schoolOf(null)]).toEqual([undefined, undefined]);
});

test.each<[string, UserDetails, string | undefined, string | undefined]>([
  // who, institute of the posts that they look after, of a removed post
  ['a student', student, 'school', 'school'],
  ['an institute', institute, 'account', 'own'],
  ['an administrator', administered, 'school', 'own'],
  ['an institute without more', { type: 'INSTITUTE', id: 'school' }, 'school', 'school'],
])('the moderation of %s', (_, user, moderated, removed) => {
  const session = { user, previousUser: null };

  expect([moderatedInstituteId(session), removedPostInstituteId(session, true)]).toEqual([moderated, removed]);
  expect(removedPostInstituteId(session, false)).toBeNull();
});

test.each<[string, UserDetails, (string | undefined)[]]>([
  // who, [contributor, institute of the summary, who may start projects, in which institute]
  ['a student', student, ['student', 'school', 'student', 'school']],
  ['a teacher without account', newTeacher, ['entry', 'school', 'entry', 'school']],
  [
    'an institute',
    { type: 'INSTITUTE', userId: 'account', id: 'school', adminId: null },
    ['school', 'account', 'account', 'account'],
  ],
  ['an administrator', administered, ['person', 'own', 'admin', 'school']],
])('the projects of %s', (_, user, expected) => {
  const session = { user, previousUser: person };
  const starter = projectStarter(session);
  expect([contributorId(session), summaryInstituteId(session), starter.userId, starter.instituteId]).toEqual(expected);
});
