import { useState } from 'react';
import { INDIA } from '@/ui/form/countries';
import { FormDialog } from '@/ui/form/FormDialog';
import { nameLetters } from '@/ui/form/formRules';
import { NameFields } from '@/ui/form/NameFields';
import { PhoneField } from '@/ui/form/PhoneField';
import { EmailField } from '@/ui/form/TextField';
import type { QuestionState } from '@/ui/question/useQuestion';
import type { School } from '../admins/api';
import { useAddAdmin } from './useAddAdmin';

type AddAdminModalProps = {
  school: School;
  /** The form waits behind it. */
  question: QuestionState;
  onAdded: () => void;
  onClose: () => void;
};

/** Names a further administrator of an institute. Mounted anew at each opening. */
export function AddAdminModal({ onClose, ...rules }: AddAdminModalProps) {
  const form = useAddAdmin(rules);
  // Only helps to type the number: it is sent without its country.
  const [country, setCountry] = useState(INDIA);

  return (
    <FormDialog
      visible={!rules.question.isOpen}
      title="Add Admin"
      submitLabel="Add"
      onSubmit={form.submit}
      onCancel={onClose}
      onDismiss={onClose}
    >
      <EmailField label="Email" required placeholder="Enter your Email ID" {...form.email} />
      <NameFields form={form.names} clean={nameLetters} readOnly={form.locked} />
      <PhoneField
        label="Phone Number"
        required
        placeholder="Phone number"
        readOnly={form.locked}
        country={country}
        onChangeCountry={form.locked ? undefined : setCountry}
        {...form.mobile}
      />
    </FormDialog>
  );
}
