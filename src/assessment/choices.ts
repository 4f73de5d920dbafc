import { transformClassOptions } from '@/core/text/classes';
import type { Subject, Teaching } from '@/school/faculty/api';
import type { Choice } from '@/ui/form/ChoiceField';

// By what a list of assessments can be narrowed down.

type ClassEntry = Pick<Teaching, 'studentClass' | 'subjects'>;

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

/** Those of all classes; the first of several classes names a subject. */
export const everySubject = (all: readonly Subject[]) =>
  subjectChoices(
    'ALL',
    all.filter(({ id }, place) => all.findIndex((each) => each.id === id) === place),
  );

/** The subjects of one class, or all of them. */
export function subjectsOf(studentClass: string, entries: readonly ClassEntry[], all: readonly Subject[]) {
  if (studentClass === EVERY) return everySubject(all);
  const entry = entries.find((each) => each.studentClass === studentClass);
  return entry ? subjectChoices(EVERY, entry.subjects) : [];
}
