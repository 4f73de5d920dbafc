import { FormDialog } from '../form/FormDialog';
import { PhoneField } from '../form/PhoneField';
import type { ContactChange } from './useContactChange';

/** Takes the new phone number that a code is sent to. */
export const PhoneNumberInputModal = ({ change }: { change: ContactChange }) => (
  <FormDialog
    visible={change.visible}
    title={`${change.isNew ? 'ADD' : 'EDIT'} PHONE NUMBER`}
    submitLabel="Continue"
    onSubmit={change.submit}
    busy={change.busy}
    onCancel={change.close}
    inRow
  >
    <PhoneField
      autoFocus
      placeholder="Phone number"
      country={change.country}
      onChangeCountry={change.setCountry}
      value={change.contact}
      onChangeText={change.setContact}
      error={change.error}
    />
  </FormDialog>
);
