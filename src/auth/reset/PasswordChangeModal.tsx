import { FormDialog } from '@/ui/FormDialog';
import { PasswordField } from '@/ui/form/PasswordField';
import type { InstitutionReset } from './useInstitutionReset';

/** Takes an institution's new password. */
export function PasswordChangeModal({ reset }: { reset: InstitutionReset }) {
  return (
    <FormDialog
      visible={reset.step === 'password'}
      title="Change Password"
      hideTitle
      submitLabel=" Change Password"
      onSubmit={reset.savePassword}
      busy={reset.busy}
      onCancel={reset.cancel}
      onDismiss={reset.hide}
    >
      <PasswordField
        autoComplete="new-password"
        autoFocus
        label="Password"
        value={reset.password}
        onChangeText={reset.setPassword}
        error={reset.error}
      />
    </FormDialog>
  );
}
