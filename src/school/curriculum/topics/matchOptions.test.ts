import { matchOptions } from './matchOptions';

const options = ['Poems', 'Letter writing', 'Short poem'].map((label, index) => ({ value: String(index), label }));

test.each([
  ['', ['Poems', 'Letter writing', 'Short poem'], false],
  ['POEM', ['Poems', 'Short poem'], true],
  ['poems', ['Poems'], false],
  ['Poems ', [], true],
])('"%s" finds %j; new: %s', (typed, labels, isNew) => {
  const found = matchOptions(options, typed);
  expect([found.shown.map(({ label }) => label), found.isNew]).toEqual([labels, isNew]);
});
