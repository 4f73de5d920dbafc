import { FormDialog } from '@/ui/form/FormDialog';
import { PasswordField } from '@/ui/form/PasswordField';
import type { InstitutionReset } from './useInstitutionReset';

/** Takes an institution's new password. */
export function PasswordChangeModal({ reset }: { reset: InstitutionReset }) {
  const { renewal } = reset;

  return (
    <FormDialog
      visible={reset.step === 'password'}
      title="Change Password"
      hideTitle
      submitLabel=" Change Password"
      onSubmit={renewal.submit}
      busy={renewal.busy}
      onCancel={reset.cancel}
      onDismiss={reset.hide}
    >
      <PasswordField
        autoComplete="new-password"
        autoFocus
        label="Password"
        {...renewal.text('password')}
        error={renewal.errors.password || renewal.failure}
      />
    </FormDialog>
  );
}
