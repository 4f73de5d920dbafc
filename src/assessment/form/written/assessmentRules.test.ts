import type { Teaching } from '@/school/faculty/api';
import { emptyValues } from '../values';
import { type AssessmentValues, assessmentErrors, withLibrary } from './assessmentRules';
import { commonSubjects, withClasses } from './subjects';

const maths = { id: 'm', name: 'Maths' };
const art = { id: 'a', name: 'Art' };
const music = { id: 'u', name: 'Music' };
const teaching = (studentClass: string, subjects: Teaching['subjects']) => ({
  studentClass,
  sectionType: ['A'],
  subjects,
});
const assignments = [teaching('SIX', [maths, art]), teaching('SEVEN', [art, maths, music]), teaching('EIGHT', [music])];
const rowsOf = (...classes: string[]) => classes.map((studentClass) => ({ studentClass, sections: ['A'] }));

test.each([
  [['SEVEN'], [art, maths, music]],
  [
    ['SIX', 'SEVEN'],
    [maths, art],
  ],
  [
    ['SIX', ''],
    [maths, art],
  ],
  [['SIX', 'EIGHT'], []],
  [['SIX', 'not taught any more'], []],
  [[''], []],
])('subjects that %j have in common', (classes, subjects) => {
  expect(commonSubjects(rowsOf(...classes), assignments)).toEqual(subjects);
});

const topics = [{ id: 't', name: 'Fractions' }];
const values: AssessmentValues = {
  ...emptyValues,
  classes: rowsOf('SIX'),
  subject: maths,
  topics,
  questions: [],
  editing: null,
};

test.each([
  ['a row without a class yet', ['SIX', ''], { subject: maths, topics }],
  ['another class that has the subject', ['SEVEN'], { subject: maths, topics: [] }],
  ['another class that lacks it', ['EIGHT'], { subject: null, topics: [] }],
])('%s', (_, classes, expected) => {
  expect(withClasses(values, rowsOf(...classes), assignments)).toMatchObject(expected);
});

test('topics are asked for where one class decides on them', () => {
  const errorFor = (...classes: string[]) =>
    assessmentErrors({ ...values, classes: rowsOf(...classes), topics: [] }).topics;
  expect([errorFor('SIX'), errorFor('SIX', ''), errorFor('SIX', 'SEVEN')]).toEqual([
    'Please select atleast one topic',
    'Please select atleast one topic',
    '',
  ]);
});

test('the library adds what is not there yet', () => {
  const chosen = { questionId: 'l1', questionText: 'How many?', options: ['One', 'Two'], correctOption: 2 };
  const once = withLibrary([], [{ ...chosen, isSuggestion: true }]);
  expect(once).toMatchObject([{ id: 'l1', isSuggestion: true, options: [{ selected: false }, { selected: true }] }]);
  expect(withLibrary(once, [chosen, { ...chosen, questionId: 'l2' }]).map(({ id }) => id)).toEqual(['l1', 'l2']);
});
