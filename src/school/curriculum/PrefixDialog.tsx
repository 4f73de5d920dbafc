import { FormDialog } from '@/ui/form/FormDialog';
import { nameLetters } from '@/ui/form/formRules';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';

type PrefixDialogProps = {
  visible: boolean;
  onClose: () => void;
  /** Gets the prefix in capitals; what was typed stays for the next opening. */
  onContinue: (prefix: string) => void;
};

const LENGTH = 3;

function validatePrefix(prefix: string) {
  if (!prefix) return 'Please enter assessment prefix';
  return prefix.length < LENGTH ? 'Assessment prefix should be minimum 3 characters long' : '';
}

export function PrefixDialog({ visible, onClose, onContinue }: PrefixDialogProps) {
  const form = useForm({
    empty: { prefix: '' },
    errorsOf: ({ prefix }) => ({ prefix: validatePrefix(prefix) }),
    send: async ({ prefix }) => prefix.toUpperCase(),
    onSent: onContinue,
    errorTime: 2000,
  });
  const close = () => {
    form.reset();
    onClose();
  };

  return (
    <FormDialog
      visible={visible}
      title="Add Prefix"
      submitLabel="Continue"
      onSubmit={form.submit}
      onCancel={close}
      cancelLabel="Close"
      onDismiss={close}
    >
      <TextField
        label="Assessment Prefix"
        required
        placeholder="Enter assessment prefix"
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        {...form.text('prefix', (text) => nameLetters(text).slice(0, LENGTH))}
      />
    </FormDialog>
  );
}
