import type { CommitteeMember } from './api';
import { findMembers, newMemberChoices } from './rules';

const member = (username: string, studentClass: string[]): CommitteeMember => ({
  id: username,
  userId: username,
  instituteId: 'school',
  username,
  studentClass,
});
const members = [member('Anna Bell', ['ONE']), member('Ben Ash', ['TWELVE']), member('Jo', ['TWELVEONWARDS'])];

test.each([
  ['name', 'B', ['Anna Bell', 'Ben Ash']],
  ['name', '  ', ['Anna Bell', 'Ben Ash', 'Jo']],
  // Blanks count beside letters: they part the names.
  ['name', ' b', ['Anna Bell']],
  ['studentClass', 'TWELVE', ['Ben Ash']],
] as const)('the committee by %s "%s"', (by, text, names) => {
  expect(findMembers(members, { by, text }).map(({ username }) => username)).toEqual(names);
});

test('neither administrators nor members can join', () => {
  const users = [
    { userId: 'Jo', username: 'Jo', type: 'FACULTY' },
    { userId: 'ruth', username: 'Ruth', type: 'ADMIN' },
    { userId: 'mira', username: 'Mira', type: 'CANDIDATE' },
  ];
  expect(newMemberChoices(users, members)).toEqual([{ value: 'mira', label: 'Mira', note: 'Candidate' }]);
});
