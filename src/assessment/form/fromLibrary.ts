import type { LibraryQuestion } from '@/core/records/questions';
import { fromSuggestion } from './fromSuggestion';

/** A question of the library, as a form holds it. */
export const fromLibrary = ({
  questionId,
  questionText,
  options,
  correctOption,
  comment,
  attachment,
  isSuggestion = false,
}: LibraryQuestion) =>
  fromSuggestion({ id: questionId, question: questionText, options, correctOption, comment, attachment, isSuggestion });

/** With those of the others that are not there yet. */
export function withNew<Question extends { id: string }>(questions: Question[], others: Question[]) {
  const known = new Set(questions.map(({ id }) => id));
  return [...questions, ...others.filter(({ id }) => !known.has(id))];
}
