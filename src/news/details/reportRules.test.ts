import { isComplete, isShortEnough } from './reportRules';

const words = (count: number) => Array(count).fill('word').join(' ');

test.each([
  ['', true],
  [`${words(30)} `, true],
  [words(31), false],
  [`${words(15)}\n\n${words(16)}`, false],
])('a text of at most 30 words: %j', (text, accepted) => {
  expect(isShortEnough(text)).toBe(accepted);
});

test.each([
  [undefined, 'long enough', false],
  ['Fake', '', true],
  ['Other', ' ab ', false],
  ['Other', ' abc ', true],
] as const)('the reason %s with the text %j can be sent: %s', (reason, text, complete) => {
  expect(isComplete(reason, text)).toBe(complete);
});
