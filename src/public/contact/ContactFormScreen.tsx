import type { ReactNode } from 'react';
import { lettersOnly } from '@/core/text/formRules';
import { FormScreen } from '@/ui/form/FormScreen';
import { PhoneField } from '@/ui/form/PhoneField';
import { EmailField, TextField } from '@/ui/form/TextField';
import { MessageModal } from '@/ui/MessageModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { RequestFailedModal } from './RequestFailedModal';
import type { ContactFormState } from './useContactForm';

type ContactFormScreenProps = {
  contact: ContactFormState;
  title: string;
  subtitle: string;
  successMessage: string;
  /** The back button and "Cancel". */
  onLeave: () => void;
  /** "OK" after a request was taken. */
  onDone: () => void;
  /** Fields of this form only, before the message. */
  children?: ReactNode;
  /** Stands under the buttons. */
  footer?: ReactNode;
};

/** Time for the dialog to go before the screen does. */
const LEAVE_DELAY = 500;

export function ContactFormScreen({
  contact: { form, change, country, setCountry, errors, ...contact },
  title,
  subtitle,
  successMessage,
  onLeave,
  onDone,
  children,
  footer,
}: ContactFormScreenProps) {
  return (
    <FormScreen smallLogo title={title} subtitle={subtitle} onBack={onLeave}>
      <TextField
        autoComplete="given-name"
        label="First Name"
        required
        placeholder="Enter Your First Name"
        value={form.firstName}
        onChangeText={(text) => change({ firstName: lettersOnly(text) })}
        onSubmitEditing={contact.submit}
        error={errors.firstName}
      />
      <TextField
        autoComplete="family-name"
        label="Last Name"
        required
        placeholder="Enter Your Last Name"
        value={form.lastName}
        onChangeText={(text) => change({ lastName: lettersOnly(text) })}
        onSubmitEditing={contact.submit}
        error={errors.lastName}
      />
      <EmailField
        label="Email ID"
        required
        placeholder="Enter Your Email ID"
        value={form.email}
        onChangeText={(email) => change({ email })}
        onSubmitEditing={contact.submit}
        error={errors.email}
      />
      <PhoneField
        label="Phone Number"
        required
        placeholder="Phone Number"
        country={country}
        onChangeCountry={setCountry}
        value={form.mobile}
        onChangeText={(mobile) => change({ mobile })}
        onSubmitEditing={contact.submit}
        error={errors.mobile}
      />
      {children}
      <TextField
        label="Message"
        required
        multiline
        // It has no line breaks, so Enter submits here, too.
        blurOnSubmit
        onSubmitEditing={contact.submit}
        placeholder="Enter Your Message"
        value={form.message}
        onChangeText={(message) => change({ message: message.replace(/\n/g, ' ') })}
        error={errors.message}
      />
      <RoundedButton label="Submit" onPress={contact.submit} busy={contact.busy} />
      <RoundedButton label="Cancel" onPress={onLeave} outlined />
      {footer}
      <MessageModal
        visible={contact.sent}
        type="success"
        message={successMessage}
        onClose={() => {
          contact.closeSent();
          setTimeout(onDone, LEAVE_DELAY);
        }}
      />
      <RequestFailedModal message={contact.failure} onClose={contact.closeFailure} />
    </FormScreen>
  );
}
