import type { ReactNode } from 'react';
import { FormScreen } from '@/ui/form/FormScreen';
import { NameFields } from '@/ui/form/NameFields';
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
  contact: { form, ...contact },
  title,
  subtitle,
  successMessage,
  onLeave,
  onDone,
  children,
  footer,
}: ContactFormScreenProps) {
  return (
    <FormScreen onSubmit={form.submit} smallLogo title={title} subtitle={subtitle} onBack={onLeave}>
      <NameFields form={form} />
      <EmailField label="Email ID" required placeholder="Enter Your Email ID" {...form.text('email')} />
      <PhoneField
        label="Phone Number"
        required
        placeholder="Phone Number"
        country={form.values.country}
        onChangeCountry={(country) => form.change({ country })}
        {...form.text('mobile')}
      />
      {children}
      <TextField
        label="Message"
        required
        multiline
        // It has no line breaks, so Enter submits here, too.
        blurOnSubmit
        placeholder="Enter Your Message"
        {...form.text('message', (message) => message.replace(/\n/g, ' '))}
      />
      <RoundedButton label="Submit" onPress={form.submit} busy={form.busy} />
      <RoundedButton label="Cancel" onPress={onLeave} outlined />
      {footer}
      <MessageModal
        visible={contact.sent}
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
