import { useForm } from '@/ui/form/useForm';
import type { ClassRow } from './classes/classRows';
import type { SchoolClasses } from './classes/schoolClasses';
import { useClassPanel } from './classes/useClassPanel';
import type { FacultyValues, facultyErrors } from './facultyRules';

type FacultyFormRules = {
  start: FacultyValues;
  school: SchoolClasses;
  errorsOf: (values: FacultyValues) => Partial<ReturnType<typeof facultyErrors>>;
  /** How long errors are shown, in milliseconds. */
  errorTime: number;
  panelErrorTime: number;
  /** Everything is there. */
  onComplete: (values: FacultyValues) => void;
};

export function useFacultyForm({ start, school, errorsOf, errorTime, panelErrorTime, onComplete }: FacultyFormRules) {
  const form = useForm({
    empty: start,
    errorsOf: (values) => ({
      ...errorsOf(values),
      // It would be lost without a word.
      ...(panel.studentClass && { rows: 'Please add the chosen class first, or close it' }),
    }),
    errorTime,
    send: async (values) => values,
    onSent: onComplete,
  });
  const changeRows = (rows: readonly ClassRow[]) => form.change({ rows });
  const panel = useClassPanel({ school, rows: form.values.rows, onChange: changeRows, errorTime: panelErrorTime });
  return { form, panel, changeRows };
}

export type FacultyForm = ReturnType<typeof useFacultyForm>;
