import { useLoad } from '@/core/api/useLoad';
import { isSame } from '@/core/isSame';
import { showAlert } from '@/ui/alert/showAlert';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { type Reload, showStored } from '@/ui/showStored';
import { type BoardSubject, type CurriculumEntry, createCarriculam, getAvailabelSubjectList } from './api';

type SubjectsForm = {
  instituteId: string;
  boardId: string;
  /** The class whose subjects are changed; without it a class is added. */
  entry?: CurriculumEntry;
  /** Loads the curriculum again, once it is saved. */
  reload: Reload;
  onClose: () => void;
};

/** The entry's subjects by what the board offers now: one that it no longer lists cannot be chosen. */
const offersOf = (entry: CurriculumEntry | undefined, subjects: readonly BoardSubject[] = []) =>
  (entry?.subjects ?? []).flatMap(({ id }) => subjects.find(({ subjectId }) => subjectId === id)?.id ?? []);

/** A class with its subjects. */
export function useSubjectsForm({ instituteId, boardId, entry, reload, onClose }: SubjectsForm) {
  const form = useForm({
    empty: {
      studentClass: entry?.studentClass ?? '',
      /** Nothing until somebody chooses: the class keeps those it has. */
      subjectIds: undefined as string[] | undefined,
    },
    errorsOf: ({ studentClass }) => ({
      studentClass: studentClass ? '' : 'Please select a class.',
      subjectIds: chosen.length > 0 ? '' : 'Please select atleast one subject',
    }),
    send: async ({ studentClass }) => {
      await createCarriculam({ instituteId, studentClass, subjectIds: chosen });
      await showStored(reload);
    },
    onSent: onClose,
    onFailure: (reason) => showAlert('', reason),
    errorTime: 2000,
  });
  const { studentClass, subjectIds } = form.values;
  const subjects = useLoad(
    ['board subjects', boardId, studentClass],
    () => getAvailabelSubjectList(boardId, studentClass),
    { enabled: studentClass !== '' },
  );
  const stored = offersOf(entry, subjects.data);
  const chosen: string[] = subjectIds ?? stored;
  // In whatever order they were ticked.
  const isChanged = !isSame([...stored].sort(), [...chosen].sort());
  useUnsavedWork(studentClass !== (entry?.studentClass ?? '') || isChanged, { onClose });

  return {
    form,
    chosen,
    subjects: {
      ...subjects,
      choices: subjects.data?.map(({ id, subjectName }) => ({ value: id, label: subjectName })) ?? null,
    },
    chooseClass(value: string) {
      if (value !== studentClass) form.change({ studentClass: value, subjectIds: undefined });
    },
  };
}
