import { classChoices, subjectsOf } from './choices';

const science = { id: 'science', name: 'Science' };
const maths = { id: 'maths', name: 'Maths' };
const entries = [
  { studentClass: 'SIX', subjects: [science, maths, { id: 'science', name: 'Natural Science' }] },
  { studentClass: 'ELEVEN', subjects: [maths] },
  { studentClass: 'SIX', subjects: [] },
];

test('a class is offered once, and has its own subjects', () => {
  expect(classChoices(entries).map(({ label }) => label)).toEqual(['All', 'Class 6', 'ELEVEN']);
  const offered = (studentClass: string) =>
    subjectsOf(studentClass, entries, [maths]).map(({ value, label }) => `${value}: ${label}`);
  expect(offered('All')).toEqual(['ALL: All', 'maths: Maths']);
  expect(offered('SIX')).toEqual(['All: All', 'science: Natural Science', 'maths: Maths']);
  expect(offered('TWO')).toEqual([]);
});
