import type { EditorOption, EditorQuestion } from '../values';

/** What is typed into the editor. */
export type QuestionValues = Pick<EditorQuestion, 'question' | 'options' | 'comment' | 'attachment'>;

export const firstOption: EditorOption = { id: 0, text: '', selected: false };

type QuestionText = Pick<EditorQuestion, 'question'>;

/** Neither letter case nor blanks make another question of it. */
const sameQuestion = (text: string) => text.replace(/\s/g, '').toLowerCase();
const sameOption = ({ text }: EditorOption) => text.trim().toLowerCase();

function optionError(options: EditorOption[]) {
  if (options[0]?.text && new Set(options.map(sameOption)).size < options.length) return 'Options should be unique';
  if (options.length === 1) return 'Minimum two options are required';
  if (!options.some(({ selected }) => selected)) return 'Please select the correct option';
  return options.every(sameOption) ? '' : 'Please enter option';
}

function textError(text: string, others: readonly QuestionText[]) {
  if (!text) return 'Please enter question';
  const isTaken = others.some(({ question }) => sameQuestion(question) === sameQuestion(text));
  return isTaken ? 'Question should be unique' : '';
}

/** What is wrong with a question, beside the others that it goes with. */
export const questionErrors = (
  { question, options }: Pick<EditorQuestion, 'question' | 'options'>,
  others: readonly QuestionText[],
) => ({
  question: textError(question, others),
  options: optionError(options),
});
