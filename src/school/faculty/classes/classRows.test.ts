import { type ClassRow, classesFor, rowsOf, subjectsAmong, withRow } from './classRows';

const choice = (value: string) => ({ value, label: value.toLowerCase() });
const row = (studentClass: string): ClassRow => ({ studentClass: choice(studentClass), sections: ['A'], subjects: [] });
const rows = [row('FIVE'), row('SIX')];
const names = (list: readonly ClassRow[]) => list.map(({ studentClass }) => studentClass.value);

test.each([
  ['a new class comes last', 'TEN', undefined, ['FIVE', 'SIX', 'TEN']],
  ['an edited one keeps its place, also as another class', 'TEN', 'FIVE', ['TEN', 'SIX']],
])('%s', (_, name, before, expected) => {
  expect(names(withRow(rows, row(name), before))).toEqual(expected);
});

test('a class that has a row cannot be chosen for another', () => {
  const classes = ['TEN', 'SIX', 'TWELVEONWARDS', 'FIVE'].map(choice);
  expect(classesFor(classes, rows, null).map(({ value }) => value)).toEqual(['TEN', 'TWELVEONWARDS']);
  expect(classesFor(classes, rows, choice('SIX')).map(({ value }) => value)).toEqual(['SIX', 'TEN', 'TWELVEONWARDS']);
});

test('subjects that a class no longer has are dropped once its own are known', () => {
  const chosen = [choice('HINDI'), choice('ART')];
  expect(subjectsAmong(chosen, null)).toEqual(chosen);
  expect(subjectsAmong(chosen, [choice('ART'), choice('MUSIC')])).toEqual([choice('ART')]);
});

test('a class that the school no longer has stays with the person', () => {
  const [unknown] = rowsOf([{ studentClass: 'TWO', sectionType: ['C', 'A', 'NA'], subjects: [] }], []);
  expect(unknown).toMatchObject({
    studentClass: { value: 'TWO', label: 'Unknown Class' },
    sections: ['A', 'C', 'NA'],
  });
});
