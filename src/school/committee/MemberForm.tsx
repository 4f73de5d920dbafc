import { useClassChoices } from '@/community/feed/useClassChoices';
import { ChipsField } from '@/ui/form/ChipsField';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { FormDialog } from '@/ui/form/FormDialog';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { type MemberValues, memberErrors } from './rules';

type MemberFormProps = {
  /** Makes room while the question about it is open, and keeps what was chosen. */
  visible: boolean;
  title: string;
  submitLabel: string;
  start: MemberValues;
  /** Without them the person is chosen already. */
  users?: readonly Choice[];
  /** Nothing is missing; `reset` empties the form. */
  onComplete: (user: Choice, studentClass: string[], reset: () => void) => void;
  onClose: () => void;
};

/** Who is on the committee, and for which classes. */
export function MemberForm({ visible, title, submitLabel, start, users, onComplete, onClose }: MemberFormProps) {
  const classes = useClassChoices();
  const { values, isChanged, errors, change, submit, reset } = useForm({
    empty: start,
    errorsOf: memberErrors,
    send: async (values) => values,
    onSent: ({ user, studentClass }) => {
      if (user) onComplete(user, studentClass, () => reset());
    },
  });
  useUnsavedWork(isChanged, { onClose });

  return (
    <FormDialog
      visible={visible}
      title={title}
      submitLabel={submitLabel}
      onSubmit={submit}
      onCancel={onClose}
      onDismiss={onClose}
      inRow
    >
      <ChoiceField
        label="Select User"
        required
        error={values.user ? '' : errors.user}
        choices={users ?? []}
        notice={users?.length === 0 ? { text: 'No options' } : undefined}
        selected={values.user}
        onSelect={(user) => change({ user })}
        placeholder="Select User"
        searchPlaceholder="Search for name"
        locked={!users}
      />
      <ChipsField
        {...classes}
        label="Class"
        required
        error={values.studentClass.length > 0 ? '' : errors.studentClass}
        selected={values.studentClass}
        onChange={(studentClass) => change({ studentClass })}
        placeholder="Select Class"
      />
    </FormDialog>
  );
}
