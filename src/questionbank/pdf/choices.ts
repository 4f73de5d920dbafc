import { classRank, transformClassOptions } from '@/core/text/classes';
import { fileDate } from '@/core/text/dates';

/** What is taught in one class. */
export type ClassEntry = { studentClass: string; subjects: readonly { id: string; name: string }[] };

export const classChoices = (entries: readonly ClassEntry[]) =>
  [...new Set(entries.map(({ studentClass }) => studentClass))]
    .sort((one, other) => classRank(one) - classRank(other))
    .map((value) => ({ value, label: transformClassOptions(value) }));

/** Each subject of a class once. */
export function subjectChoices(entries: readonly ClassEntry[], className: string) {
  const subjects = entries.find(({ studentClass }) => studentClass === className)?.subjects ?? [];
  return subjects
    .filter(({ id }, place) => subjects.findIndex((other) => other.id === id) === place)
    .map(({ id, name }) => ({ value: id, label: name }));
}

const LEAST = 2;
const MOST = 20;

/** What is wrong with how many questions a file shall hold; nothing while that is not said. */
export function numberError(number: string) {
  if (number && Number(number) > MOST)
    return `You can download a maximum of ${MOST} questions. Please reduce the count and try again.`;
  if (number && Number(number) < LEAST)
    return `A minimum of ${LEAST} questions is required. Please enter a valid number of questions.`;
  return '';
}

/** "QB_05-Mar-2026_SIX.pdf" */
export const pdfName = (className: string) => `QB_${fileDate(Date.now())}_${className}.pdf`;
