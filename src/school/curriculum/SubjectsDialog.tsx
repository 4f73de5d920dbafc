import { useLoad } from '@/core/api/useLoad';
import { classLabel } from '@/core/text/classes';
import { ChipsField } from '@/ui/form/ChipsField';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { FormDialog } from '@/ui/form/FormDialog';
import { notLoaded } from '@/ui/form/notLoaded';
import { Notice } from '@/ui/Notice';
import type { Reload } from '@/ui/showStored';
import { type CurriculumEntry, getAvailabelClassList } from './api';
import { useSubjectsForm } from './useSubjectsForm';

type SubjectsDialogProps = {
  instituteId: string;
  boardId: string;
  /** The class whose subjects are changed; without it, one of `classes` is added. */
  entry?: CurriculumEntry;
  classes: readonly Choice[];
  reload: Reload;
  onClose: () => void;
};

export function SubjectsDialog({ classes, onClose, ...place }: SubjectsDialogProps) {
  const { entry, boardId } = place;
  const { form, chosen, subjects, chooseClass } = useSubjectsForm({ ...place, onClose });
  const { studentClass } = form.values;
  const offered = useLoad(['board classes', boardId], () => getAvailabelClassList(boardId), {
    enabled: entry !== undefined,
  });
  const isGone = offered.data?.includes(studentClass) === false;

  const notice = studentClass ? notLoaded(subjects) : { text: 'Please select a class first.' };

  return (
    <FormDialog
      visible
      title={entry ? 'Edit Subjects' : 'Add Class & Subjects'}
      submitLabel="Continue"
      onSubmit={form.submit}
      busy={form.busy}
      // What the class has cannot be shown before.
      disabled={entry !== undefined && !subjects.choices}
      onCancel={onClose}
      cancelLabel="Close"
      onDismiss={onClose}
    >
      <ChoiceField
        label="Class"
        required
        placeholder="Select Class"
        locked={entry !== undefined}
        choices={classes}
        selected={studentClass && !isGone ? { value: studentClass, label: classLabel(studentClass) } : null}
        error={form.errors.studentClass}
        onSelect={({ value }) => chooseClass(value)}
      />
      <ChipsField
        label="Subject"
        required
        placeholder="Select Subject"
        choices={subjects.choices}
        notice={notice}
        selected={chosen}
        error={form.errors.subjectIds}
        onChange={(subjectIds) => form.change({ subjectIds })}
      />
      {entry && notice && <Notice {...notice} />}
    </FormDialog>
  );
}
