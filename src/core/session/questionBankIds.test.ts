import { bankClassesId, bankUserId, downloadsInstituteId, practiceUserId } from './questionBankIds';
import type { UserDetails } from './records';
import type { StoredSession } from './storedSession';

const teacher: UserDetails = { type: 'FACULTY', id: 'entry', userId: 'account', instituteId: 'school' };
const school: UserDetails = { type: 'INSTITUTE', id: 'school', userId: 'school account' };
const bare: UserDetails = { type: 'INSTITUTE', id: 'school', userId: '' };

test.each<[string, (session: StoredSession) => string | undefined, string[]]>([
  // rule, for [a teacher, a school, one without a user id of its own]
  ['who writes', bankUserId, ['account', 'school account', 'school']],
  ['whose files', downloadsInstituteId, ['school', 'school account', 'school']],
  ['whose classes', bankClassesId, ['entry', 'school', 'school']],
])('%s', (_, idOf, ids) => {
  expect([teacher, school, bare].map((user) => idOf({ user, previousUser: null }))).toEqual(ids);
});

test('who practises', () => {
  const ids = { userId: 'account', candidateUserId: 'student' };
  const idOf = (user: UserDetails) => practiceUserId({ user, previousUser: null });
  expect([idOf({ type: 'CANDIDATE', ...ids }), idOf({ type: 'INDIVIDUAL', ...ids }), idOf(teacher)]).toEqual([
    'student',
    'account',
    'account',
  ]);
});
