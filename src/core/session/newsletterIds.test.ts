import {
  configuredClassesOwnerId,
  configuredInstituteId,
  issueArticleReader,
  issuesCustomUrl,
  issuesInstituteId,
  savedPostsReaderId,
} from './newsletterIds';
import type { UserDetails } from './records';
import type { StoredSession } from './storedSession';

const school: UserDetails = { type: 'INSTITUTE', userId: 'account', id: 'school' };
const admin: UserDetails = { type: 'INDIVIDUAL', userId: 'admin', instituteId: 'own' };
const administered: UserDetails = { ...school, adminId: 'keeper', instituteId: 'school' };

test.each<[string, (session: StoredSession) => string | undefined, (string | undefined)[]]>([
  // rule, for [a school, an administrator who acts for it, nobody]
  ['whose newsletters are set up', configuredInstituteId, ['account', 'account', undefined]],
  ['whose classes they are for', configuredClassesOwnerId, ['account', 'school', undefined]],
])('%s', (_, idOf, ids) => {
  const sessions = [
    { user: school, previousUser: null },
    { user: administered, previousUser: admin },
    { user: null, previousUser: null },
  ];
  expect(sessions.map(idOf)).toEqual(ids);
});

test.each<[string, StoredSession, { school?: string; customUrl: string; reader?: string }]>([
  [
    'a school',
    { user: { ...school, customUrl: 'hill' }, previousUser: null },
    { school: 'account', customUrl: 'hill', reader: 'account' },
  ],
  [
    'a school without a user id',
    { user: { type: 'INSTITUTE', id: 'school' }, previousUser: admin },
    { school: 'school', customUrl: '', reader: undefined },
  ],
  [
    'a student',
    {
      user: { type: 'CANDIDATE', userId: 'mira', instituteId: 'school', instituteCustomUrl: 'hill', customUrl: 'mira' },
      previousUser: null,
    },
    { school: 'school', customUrl: 'hill', reader: undefined },
  ],
  [
    'a parent who acts as a student',
    { user: { type: 'CANDIDATE', userId: 'mira', instituteId: 'school' }, previousUser: admin },
    { school: 'school', customUrl: '', reader: 'admin' },
  ],
])('whose newsletters %s reads, and as whom', (_, session, expected) => {
  expect({
    school: issuesInstituteId(session),
    customUrl: issuesCustomUrl(session),
    reader: issueArticleReader(session)?.userId,
  }).toEqual(expected);
});

test.each<[string, StoredSession, string | undefined]>([
  ['a school', { user: { ...school, adminId: null }, previousUser: null }, 'school'],
  ['an administrator who acts for it', { user: { ...school, adminId: 'keeper' }, previousUser: admin }, 'keeper'],
  ['a parent who acts as a teacher', { user: { type: 'FACULTY', userId: 'tomas' }, previousUser: admin }, 'tomas'],
  ['a teacher who signed in directly', { user: { type: 'FACULTY', userId: 'tomas' }, previousUser: null }, undefined],
])('for whom %s sees the posts saved for the magazine', (_, session, expected) => {
  expect(savedPostsReaderId(session)).toBe(expected);
});
