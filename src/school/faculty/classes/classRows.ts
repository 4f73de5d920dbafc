import { classRank } from '@/core/text/classes';
import type { Choice } from '@/ui/form/ChoiceField';
import type { Teaching } from '../api';

/** One class that somebody teaches, as the forms hold it. */
export type ClassRow = { studentClass: Choice; sections: readonly string[]; subjects: readonly Choice[] };

/** Stands for a class without sections, and for no other beside it. */
const NO_SECTIONS = 'NA';

const sectionOptions = [NO_SECTIONS, 'A', 'B', 'C', 'D', 'E', 'F', 'G'].map((letter) => ({
  value: letter,
  label: letter,
}));

export const onlySections = (sections: readonly string[]) =>
  sections.includes(NO_SECTIONS) ? [NO_SECTIONS] : sections;

/** What can be chosen beside that. */
export const sectionsFor = (chosen: readonly string[]) =>
  chosen.includes(NO_SECTIONS) ? sectionOptions.filter(({ value }) => value === NO_SECTIONS) : sectionOptions;

export const rowsOf = (teaching: readonly Teaching[], classes: readonly Choice[]): ClassRow[] =>
  teaching.map(({ studentClass, sectionType, subjects }) => ({
    studentClass: classes.find(({ value }) => value === studentClass) ?? {
      value: studentClass,
      label: 'Unknown Class',
    },
    sections: [...sectionType].sort(),
    subjects: subjects.map(({ id, name }) => ({ value: id, label: name })),
  }));

/** The classes that have no row yet, and the chosen one. */
export const classesFor = (classes: readonly Choice[], rows: readonly ClassRow[], chosen: Choice | null) =>
  classes
    .filter(({ value }) => value === chosen?.value || !rows.some(({ studentClass }) => studentClass.value === value))
    .sort((one, other) => classRank(one.value) - classRank(other.value));

/** What is chosen of the subjects that a class has, once those are known. */
export const subjectsAmong = (chosen: readonly Choice[], options: readonly Choice[] | null) =>
  options ? options.filter(({ value }) => chosen.some((each) => each.value === value)) : chosen;

/** The row takes the place of the one for the class that it was before; a new one comes last. */
export function withRow(rows: readonly ClassRow[], row: ClassRow, before: string | undefined) {
  const isReplaced = ({ studentClass }: ClassRow) => studentClass.value === before;
  return rows.some(isReplaced) ? rows.map((each) => (isReplaced(each) ? row : each)) : [...rows, row];
}

export const sentClasses = (rows: readonly ClassRow[]) =>
  rows.map(({ studentClass, sections, subjects }) => ({
    studentClass: studentClass.value,
    sectionType: sections,
    subjectIds: subjects.map(({ value }) => value),
  }));
