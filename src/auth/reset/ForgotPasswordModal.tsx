import { FormDialog } from '@/ui/form/FormDialog';
import { EmailField } from '@/ui/form/TextField';
import type { InstitutionReset } from './useInstitutionReset';

/** Asks an institution where the code for a new password is to be sent. */
export function ForgotPasswordModal({ reset }: { reset: InstitutionReset }) {
  const { address } = reset;

  return (
    <FormDialog
      visible={reset.step === 'email'}
      title="Email to Reset Password"
      submitLabel="Continue"
      onSubmit={address.submit}
      busy={address.busy}
      onCancel={reset.cancel}
      onDismiss={reset.hide}
    >
      <EmailField
        autoFocus
        placeholder="Enter Your Email"
        {...address.text('email')}
        error={address.errors.email || address.failure}
      />
    </FormDialog>
  );
}
