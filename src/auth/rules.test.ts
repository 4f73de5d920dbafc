import { readProfile } from '@/core/records/profiles';
import { isValidEmail, passwordError, startingCandidate } from './rules';

const TOO_SHORT = 'Password must be at least 8 characters long';
const NO_CAPITAL = 'Password must contain at least one uppercase letter';

test.each([
  [passwordError, '', 'Please enter password'],
  [passwordError, 'Sevenor', TOO_SHORT],
  [passwordError, 'eightlow', NO_CAPITAL],
  [passwordError, 'eightÉlow', NO_CAPITAL],
  [passwordError, 'eightLow', ''],
  [isValidEmail, 'office@school', false],
  [isValidEmail, 'office@school.', false],
  [isValidEmail, 'office@school.in', true],
  [isValidEmail, 'write to office@school.in please', true],
])('%p of "%s"', (rule, text, expected) => {
  expect(rule(text)).toBe(expected);
});

const onlyStudents = { facultyList: [], instituteAdminList: [], studentList: [{ userId: '1' }, { userId: '2' }] };

test.each([
  [
    'the default student',
    { ...onlyStudents, studentList: [{ userId: '1' }, { userId: '2', defaultProfile: true }] },
    '2',
  ],
  ['the first student when none is the default', onlyStudents, '1'],
  ['itself beside a faculty profile', { ...onlyStudents, facultyList: [{ id: '9' }] }, undefined],
  ['itself without a full answer', { studentList: onlyStudents.studentList }, undefined],
  ['itself without students', { ...onlyStudents, studentList: null }, undefined],
])('an account starts as %s', (_, account, userId) => {
  expect(startingCandidate(readProfile(account))?.userId).toBe(userId);
});
