import { listenerId } from './storedSession';

const parent = { type: 'INDIVIDUAL', userId: 'parent' } as const;
const student = { type: 'CANDIDATE', userId: 'student' } as const;
const linked = { type: 'CANDIDATE', userId: 'linked', studentClass: '8', instituteId: 'school' } as const;
const profile = { userId: 'profile', studentList: [linked] };

test.each<[string, Parameters<typeof listenerId>, string]>([
  ['a visitor', [{ user: null, previousUser: null }, null, 'device'], ''],
  ['a parent of students', [{ user: parent, previousUser: null }, profile, 'device'], 'linked'],
  ['an individual without them', [{ user: parent, previousUser: null }, { userId: 'profile' }, 'device'], 'profile'],
  ['a student who signed in directly', [{ user: student, previousUser: null }, null, 'device'], 'student'],
  ['a parent as a student', [{ user: student, previousUser: parent }, profile, 'device'], 'student'],
  ['a student without an id', [{ user: { type: 'CANDIDATE' }, previousUser: parent }, profile, 'device'], 'device'],
  [
    'another profile with students',
    [{ user: { type: 'FACULTY', userId: 'own', studentList: [linked] }, previousUser: parent }, null, 'device'],
    'linked',
  ],
  ['another profile', [{ user: { type: 'FACULTY', userId: 'own' }, previousUser: parent }, profile, 'device'], 'own'],
  ['another profile without an id', [{ user: { type: 'ADMIN' }, previousUser: parent }, profile, 'device'], 'device'],
])('%s listens', (_, known, id) => expect(listenerId(...known)).toBe(id));
