import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n';
import { auth_service, hasFields } from '@/core/session';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/core/text/formRules';
import { ContactSupport } from '@/ui/ContactSupport';
import { TextField } from '@/ui/form/TextField';
import { sendCallbackMessage } from './api';
import { ContactFormScreen } from './ContactFormScreen';
import { type ContactForm, useContactForm } from './useContactForm';

const errorsOf = (form: ContactForm, callingCode: string) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter your first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter your last name', invalid: TOO_SHORT }),
  email: emailError(form.email, { missing: 'Please enter your email ID', invalid: i18n.t('invalidEmail') }),
  mobile: phoneError(form.mobile, callingCode),
  message: shortTextError(form.message, { missing: 'Please enter your message', invalid: TOO_SHORT }),
});

const isSignedIn = async () => hasFields(await auth_service.getUserDetails().catch(() => null));

/** A visitor or a user asks to be called back. */
export function RequestCallback() {
  const navigation = useNavigation();
  const contact = useContactForm({
    errorsOf,
    send: (request, { designation, instituteName }) =>
      sendCallbackMessage({ ...request, designation, instituteName, productType: 'SPRIGAL', type: 'SPRIGAL' }),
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
        value={contact.form.instituteName}
        onChangeText={(instituteName) => contact.change({ instituteName })}
      />
      <TextField
        autoComplete="organization-title"
        label="Designation"
        placeholder="Enter Designation"
        value={contact.form.designation}
        onChangeText={(designation) => contact.change({ designation })}
      />
    </ContactFormScreen>
  );
}
