import type { FacultyRecord } from '@/core/records/profiles';
import { isSwitchedOff } from './rules';

test.each<[string, FacultyRecord, boolean]>([
  ['a reply without a status', { type: 'FACULTY' }, false],
  ['an active teacher', { type: 'FACULTY', status: 'ACTIVE', facultyStatus: 'ACTIVE' }, false],
  ['one status alone', { type: 'FACULTY', facultyStatus: 'INACTIVE' }, true],
  ['the other alone', { type: 'FACULTY', status: 'BLOCKED' }, true],
  ['somebody who is no teacher', { type: 'CANDIDATE', status: 'BLOCKED' }, false],
])('%s', (_, record, expected) => {
  expect(isSwitchedOff(record)).toBe(expected);
});
