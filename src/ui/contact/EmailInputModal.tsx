import { FormDialog } from '../form/FormDialog';
import { EmailField } from '../form/TextField';
import type { ContactChange } from './useContactChange';

/** Takes the new e-mail address that a code is sent to. */
export const EmailInputModal = ({ change }: { change: ContactChange }) => (
  <FormDialog
    visible={change.visible}
    title="EDIT EMAIL"
    submitLabel="Continue"
    onSubmit={change.submit}
    busy={change.busy}
    onCancel={change.close}
    inRow
  >
    <EmailField
      autoFocus
      placeholder="Enter your email"
      value={change.contact}
      onChangeText={change.setContact}
      error={change.error}
    />
  </FormDialog>
);
