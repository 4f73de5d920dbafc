import { FormDialog } from '@/ui/form/FormDialog';
import { TextField } from '@/ui/form/TextField';
import type { ResetCode } from './useResetCode';

/** Asks individuals and students where the code for a new password is to be sent. */
export function ResetPasswordModal({ reset }: { reset: ResetCode }) {
  const { form } = reset;

  return (
    <FormDialog
      visible={reset.visible}
      title="Email/Phone number to Reset Password"
      submitLabel="Continue"
      onSubmit={form.submit}
      busy={form.busy}
      onCancel={reset.close}
      onDismiss={reset.close}
    >
      <TextField
        autoCapitalize="none"
        autoComplete="username"
        autoCorrect={false}
        autoFocus
        placeholder="Enter Your Email/Phone number"
        {...form.text('address', (text) => text.trim())}
        error={form.errors.address || form.failure}
      />
    </FormDialog>
  );
}
