import { FormDialog } from '@/ui/FormDialog';
import { EmailField } from '@/ui/form/TextField';
import type { InstitutionReset } from './useInstitutionReset';

/** Asks an institution where the code for a new password is to be sent. */
export function ForgotPasswordModal({ reset }: { reset: InstitutionReset }) {
  return (
    <FormDialog
      visible={reset.step === 'email'}
      title="Email to Reset Password"
      submitLabel="Continue"
      onSubmit={reset.sendCode}
      busy={reset.busy}
      onCancel={reset.cancel}
      onDismiss={reset.hide}
    >
      <EmailField
        autoFocus
        placeholder="Enter Your Email"
        value={reset.email}
        onChangeText={reset.setEmail}
        error={reset.error}
      />
    </FormDialog>
  );
}
