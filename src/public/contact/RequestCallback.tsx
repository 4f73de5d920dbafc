import { useNavigation } from '@react-navigation/native';
import { auth_service, hasFields } from '@/core/session';
import { ContactSupport } from '@/ui/ContactSupport';
import { TextField } from '@/ui/form/TextField';
import { sendCallbackMessage } from './api';
import { ContactFormScreen } from './ContactFormScreen';
import { callbackErrors, callbackRequest } from './contactRules';
import { useContactForm } from './useContactForm';

const isSignedIn = async () => hasFields(await auth_service.getUserDetails().catch(() => null));

/** A visitor or a user asks to be called back. */
export function RequestCallback() {
  const navigation = useNavigation();
  const contact = useContactForm({
    errorsOf: callbackErrors,
    send: (values) => sendCallbackMessage(callbackRequest(values)),
  });

  const openLanding = () => navigation.navigate('Landing', undefined, { pop: true });
  const leave = async () => {
    if (await isSignedIn()) navigation.navigate('HomeBase', undefined, { pop: true });
    else openLanding();
  };
  const finish = async () => {
    if ((await isSignedIn()) && navigation.canGoBack()) navigation.goBack();
    else openLanding();
  };

  return (
    <ContactFormScreen
      contact={contact}
      title="Request a Callback"
      subtitle="Provide the details and we will contact you within 2 working days"
      successMessage="Your request has been submitted successfully."
      onLeave={leave}
      onDone={finish}
      footer={<ContactSupport />}
    >
      <TextField
        autoComplete="organization"
        label="Institute Name"
        placeholder="Enter Institute Name"
        {...contact.form.text('instituteName')}
      />
      <TextField
        autoComplete="organization-title"
        label="Designation"
        placeholder="Enter Designation"
        {...contact.form.text('designation')}
      />
    </ContactFormScreen>
  );
}
