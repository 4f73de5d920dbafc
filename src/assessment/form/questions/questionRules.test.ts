import type { EditorQuestion } from '../values';
import { questionErrors } from './questionRules';

const options = (...texts: string[]) => texts.map((text, id) => ({ id, text, selected: id === 0 }));
const valid = {
  question: 'Which planet is the largest?',
  options: options('Jupiter', 'Mars'),
  comment: '',
  attachment: null,
};
const other: EditorQuestion = { ...valid, id: '7', isNew: false, isSuggestion: false, question: 'Who wrote Hamlet?' };

test.each([
  ['a complete question', {}, '', ''],
  [
    'nothing at all',
    { question: '', options: options('') },
    'Please enter question',
    'Minimum two options are required',
  ],
  ['an option of blanks', { options: options('Jupiter', '  ') }, '', 'Please enter option'],
  ['no right answer', { options: options('a', 'b', 'c').slice(1) }, '', 'Please select the correct option'],
  [
    'options that differ in case and outer blanks',
    { options: options('Mars', ' mars ') },
    '',
    'Options should be unique',
  ],
  ['options that differ by an inner blank', { options: options('New Delhi', 'NewDelhi') }, '', ''],
  ['another question but for case and blanks', { question: ' who  wrote hamlet ?' }, 'Question should be unique', ''],
])('%s', (_, change, question, option) => {
  expect(questionErrors({ ...valid, ...change }, [other])).toEqual({ question, options: option });
});
