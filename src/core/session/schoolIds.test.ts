import type { UserDetails } from './records';
import { schoolUsersInstituteId, staffInstituteId } from './schoolIds';
import type { StoredSession } from './storedSession';

const school: UserDetails = { type: 'INSTITUTE', userId: 'account', id: 'school', instituteId: 'own' };
const withoutAccount: UserDetails = { type: 'INSTITUTE', id: 'school', adminId: 'admin', instituteId: 'own' };

test.each<[string, (session: StoredSession) => string | undefined, (string | undefined)[]]>([
  // rule, for [a school, one without an account of its own, nobody]
  ['staff', staffInstituteId, ['account', 'school', undefined]],
  ['users', schoolUsersInstituteId, ['own', 'own', undefined]],
])('%s', (_, idOf, ids) => {
  expect([school, withoutAccount, null].map((user) => idOf({ user, previousUser: null }))).toEqual(ids);
});
