import { useState } from 'react';
import type { Choice } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import { useExpiring } from '@/ui/useExpiring';
import { useClassSubjects } from '../../curriculum/useClassSubjects';
import { type ClassRow, classesFor, onlySections, subjectsAmong, withRow } from './classRows';
import type { SchoolClasses } from './schoolClasses';

type Draft = Omit<ClassRow, 'studentClass'> & {
  studentClass: Choice | null;
  /** The class of the row that is edited. */
  before?: string;
};

type PanelRules = {
  school: SchoolClasses;
  rows: readonly ClassRow[];
  onChange: (rows: readonly ClassRow[]) => void;
  /** How long errors are shown, in milliseconds. */
  errorTime: number;
};

const noDraft: Draft = { studentClass: null, sections: [], subjects: [] };
const noErrors = { studentClass: '', sections: '', subjects: '' };

/** Adds to the classes that somebody teaches, or changes them, one at a time. */
export function useClassPanel({ school, rows, onChange, errorTime }: PanelRules) {
  const [draft, setDraft] = useState<Draft>();
  const [errors, setErrors] = useExpiring(noErrors, errorTime);
  const { instituteId, boardId, classes } = school;
  const { studentClass, sections, subjects } = draft ?? noDraft;
  const ofClass = { instituteId, boardId, studentClass: studentClass?.value ?? '' };
  const offered = useClassSubjects(ofClass, { enabled: studentClass !== null });
  const options = offered.data?.map(({ id, name }) => ({ value: id, label: name })) ?? null;
  const chosen = subjectsAmong(subjects, options);
  const change = (part: Partial<Draft>) => setDraft((current) => ({ ...(current ?? noDraft), ...part }));

  return {
    isOpen: draft !== undefined,
    open: (row?: ClassRow) => {
      setErrors(noErrors);
      setDraft(row ? { ...row, before: row.studentClass.value } : noDraft);
    },
    close: () => setDraft(undefined),
    errors,
    studentClass,
    classes: classesFor(classes, rows, studentClass),
    chooseClass: (choice: Choice) => change({ studentClass: choice, sections: [], subjects: [] }),
    sections,
    chooseSections: (letters: string[]) => change({ sections: onlySections(letters) }),
    subjects: chosen,
    subjectOptions: studentClass ? options : [],
    chooseSubjects: (ids: string[]) =>
      change({ subjects: (options ?? subjects).filter(({ value }) => ids.includes(value)) }),
    subjectsNotice: notLoaded(offered, 'subjects'),
    save() {
      setErrors({
        studentClass: studentClass ? '' : 'Please select class',
        sections: sections.length > 0 ? '' : 'Please select atleast one section',
        subjects: chosen.length > 0 ? '' : 'Please select atleast one subject',
      });
      if (!studentClass || sections.length === 0 || chosen.length === 0) return;
      onChange(withRow(rows, { studentClass, sections, subjects: chosen }, draft?.before));
      setDraft(undefined);
    },
  };
}

export type ClassPanelState = ReturnType<typeof useClassPanel>;
