import { FormDialog } from '@/ui/form/FormDialog';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { PersonFields } from '../person/PersonFields';
import { ClassFields } from './classes/ClassFields';
import type { FacultyRights } from './facultyRules';
import type { FacultyForm } from './useFacultyForm';

type FacultyDialogProps = {
  visible: boolean;
  title: string;
  submitLabel: string;
  faculty: FacultyForm;
  rights: FacultyRights;
  onChangeRights: (rights: FacultyRights) => void;
  /** Only what somebody teaches and may do can be changed. */
  isMember?: boolean;
  onClose: () => void;
};

/** Who somebody is, what they teach, and what they may do. */
export function FacultyDialog({
  visible,
  title,
  submitLabel,
  faculty: { form, panel, changeRows },
  rights,
  onChangeRights,
  isMember,
  onClose,
}: FacultyDialogProps) {
  useUnsavedWork(form.isChanged || panel.studentClass !== null, { onClose });

  return (
    <FormDialog
      visible={visible}
      title={title}
      submitLabel={submitLabel}
      onSubmit={form.submit}
      onCancel={onClose}
      onDismiss={onClose}
      inRow
    >
      <SwitchRow
        label="Current Affairs Assessment"
        on={rights.newsAssessments}
        onChange={(newsAssessments) => onChangeRights({ ...rights, newsAssessments })}
      />
      <SwitchRow
        label="Create Question Bank"
        on={rights.questionBank}
        onChange={(questionBank) => onChangeRights({ ...rights, questionBank })}
      />
      {rights.questionBank && (
        <SwitchRow
          label="Global Visibility"
          on={rights.globalVisibility}
          onChange={(globalVisibility) => onChangeRights({ ...rights, globalVisibility })}
        />
      )}
      <PersonFields form={form} ask="Enter" phonePlaceholder="Phone number" readOnly={isMember} />
      <ClassFields
        rows={form.values.rows}
        onChange={changeRows}
        panel={panel}
        saveLabel={submitLabel}
        error={form.errors.rows}
      />
    </FormDialog>
  );
}
