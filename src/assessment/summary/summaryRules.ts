import dayjs from 'dayjs';
import { transformClassOptions } from '@/core/text/classes';
import type { Choice } from '@/ui/form/ChoiceField';
import type { ClassEntry, ListedAssessment, Subject } from './records';

/** The backend's word for every class and for every subject, until a subject list says "ALL". */
export const EVERY = 'All';

export const classChoices = (entries: readonly ClassEntry[]): Choice[] => [
  { value: EVERY, label: 'All' },
  ...[...new Set(entries.map(({ studentClass }) => studentClass))].map((value) => ({
    value,
    label: transformClassOptions(value),
  })),
];

const subjectChoices = (every: string, subjects: readonly Subject[]): Choice[] => [
  { value: every, label: 'All' },
  ...[...new Map(subjects.map(({ id, name }) => [id, name]))].map(([value, label]) => ({ value, label })),
];

/** The subjects of one class, or all of them. */
export function subjectsOf(studentClass: string, entries: readonly ClassEntry[], all: readonly Subject[]) {
  if (studentClass === EVERY) {
    // The first of several classes names a subject.
    const named = all.filter(({ id }, place) => all.findIndex((each) => each.id === id) === place);
    return subjectChoices('ALL', named);
  }
  const entry = entries.find((each) => each.studentClass === studentClass);
  return entry ? subjectChoices(EVERY, entry.subjects) : [];
}

/** "Science_05-Mar-2026_FIVE,SIX.pdf" */
export const paperName = ({ subject, studentClass }: ListedAssessment) =>
  `${subject?.name ?? 'Current_Affairs'}_${dayjs().format('DD-MMM-YYYY')}_${studentClass.join(',')}.pdf`;

/** "60 minutes 0 seconds" */
export function formatMilliseconds(milliseconds: number | null) {
  const seconds = Math.floor((milliseconds ?? 0) / 1000);
  return `${Math.floor(seconds / 60)} minutes ${seconds % 60} seconds`;
}
