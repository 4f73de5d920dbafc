import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import type { ActiveFaculty } from '../api';
import type { useApproval } from './useApproval';

const choiceOf = ({ id, name }: ActiveFaculty) => ({ value: id, label: name });

/** Asks who shall approve a project, and whether that is meant. */
export const ApprovalDialogs = (approval: ReturnType<typeof useApproval>) => (
  <FormDialog
    visible={approval.project !== undefined}
    title="Send for Approval"
    submitLabel="Continue"
    onSubmit={approval.submit}
    busy={approval.sending}
    onCancel={approval.cancel}
    onDismiss={approval.close}
    inRow
    cancelFirst
  >
    <ChoiceField
      label="Select Faculty"
      required
      error={approval.missing}
      choices={approval.faculties.map(choiceOf)}
      notice={approval.faculties.length === 0 ? { text: 'Nobody teaches this class yet.' } : undefined}
      selected={approval.approver ? choiceOf(approval.approver) : null}
      onSelect={({ value }) => approval.choose(approval.faculties.find(({ id }) => id === value))}
      placeholder="Select Faculty"
      locked={approval.sending}
    />
    <FormError>{approval.failure}</FormError>
    <ConfirmationModal
      visible={approval.asked}
      message={`Are you sure you want to assign ${approval.approver?.name} as the approver for evaluation?`}
      noText="No"
      onCancel={approval.refuse}
      yesText="Yes"
      onConfirm={approval.confirm}
    />
  </FormDialog>
);
