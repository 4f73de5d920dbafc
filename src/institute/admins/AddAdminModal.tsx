import { useState } from 'react';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { INDIA } from '@/ui/form/countries';
import { FormDialog } from '@/ui/form/FormDialog';
import { NameFields } from '@/ui/form/NameFields';
import { PhoneField } from '@/ui/form/PhoneField';
import { EmailField } from '@/ui/form/TextField';
import { MessageModal } from '@/ui/MessageModal';
import { OverlayLoader } from '@/ui/OverlayLoader';
import type { AddAdmin } from './useAddAdmin';

/** Names a further administrator of an institute. */
export function AddAdminModal({ adding }: { adding: AddAdmin }) {
  // Only helps to type the number: it is sent without its country.
  const [country, setCountry] = useState(INDIA);
  const { form, step } = adding;

  return (
    <>
      <FormDialog
        visible={step === 'form'}
        title="Add Admin"
        submitLabel="Add"
        onSubmit={form.submit}
        onCancel={adding.close}
        onDismiss={adding.close}
      >
        <EmailField label="Email" required placeholder="Enter your Email ID" {...form.email} />
        <NameFields form={form.names} readOnly={form.locked} />
        <PhoneField
          label="Phone Number"
          required
          placeholder="Phone number"
          maxLength={10}
          readOnly={form.locked}
          country={country}
          onChangeCountry={form.locked ? undefined : setCountry}
          {...form.mobile}
        />
      </FormDialog>
      <ConfirmationModal
        visible={step === 'question'}
        message={adding.question}
        noText="No"
        onCancel={adding.refuse}
        yesText="Yes"
        onConfirm={adding.confirm}
      />
      <OverlayLoader visible={adding.sending} />
      <MessageModal
        visible={adding.failure !== ''}
        type="error"
        message={adding.failure}
        onClose={adding.closeFailure}
      />
    </>
  );
}
