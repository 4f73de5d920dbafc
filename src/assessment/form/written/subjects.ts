import type { Subject, Teaching } from '@/school/faculty/api';
import type { ClassRow, Topic } from '../values';

/** What the classes and the subject of an assessment decide on. */
type Coverage = { classes: ClassRow[]; subject: Subject | null; topics: Topic[] };

const classesOf = (rows: readonly ClassRow[]) => rows.flatMap(({ studentClass }) => studentClass || []);

/** Topics belong to one class: the only one of the assessment. */
export function onlyClass(rows: readonly ClassRow[]) {
  const classes = classesOf(rows);
  return classes.length === 1 ? classes[0] : undefined;
}

/** Then they have no topics in common. */
export const hasSeveralClasses = (rows: readonly ClassRow[]) => classesOf(rows).length > 1;

/** What the author teaches in every class of the assessment, in the order of the first. */
export function commonSubjects(rows: readonly ClassRow[], assignments: readonly Teaching[]): Subject[] {
  const [first = [], ...others] = classesOf(rows).map(
    (name) => assignments.find(({ studentClass }) => studentClass === name)?.subjects ?? [],
  );
  return first.filter(({ id }) => others.every((subjects) => subjects.some((subject) => subject.id === id)));
}

/** Other classes have other topics, and perhaps not the subject. */
export function withClasses(
  { classes, subject, topics }: Coverage,
  rows: ClassRow[],
  assignments: readonly Teaching[],
): Coverage {
  if (classesOf(classes).join() === classesOf(rows).join()) return { classes: rows, subject, topics };
  const stays = commonSubjects(rows, assignments).some(({ id }) => id === subject?.id);
  return { classes: rows, subject: stays ? subject : null, topics: [] };
}
