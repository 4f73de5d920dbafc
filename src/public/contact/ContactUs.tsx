import { useNavigation } from '@react-navigation/native';
import { emailError, phoneError, shortTextError } from '@/core/text/formRules';
import { contactUs } from './api';
import { ContactFormScreen } from './ContactFormScreen';
import { type ContactForm, useContactForm } from './useContactForm';

const TOO_SHORT = 'Please provide minimum two characters';

const errorsOf = (form: ContactForm, callingCode: string) => ({
  firstName: shortTextError(form.firstName, { missing: 'Please enter first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter last name', invalid: TOO_SHORT }),
  email: emailError(form.email, { missing: 'Please enter your email ID', invalid: 'Please enter a valid email' }),
  mobile: phoneError(form.mobile, callingCode),
  message: form.message ? '' : 'Please enter your message',
});

/** Writes to the support desk. */
export function ContactUs() {
  const navigation = useNavigation();
  const contact = useContactForm({ errorsOf, send: contactUs });
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate('Landing'));

  return (
    <ContactFormScreen
      contact={contact}
      title="Contact Us"
      subtitle="We’ll love to hear from you, Drop us your message and we will get back to you"
      successMessage="Your request has been submitted successfully. We will contact you in 2 working days"
      onLeave={goBack}
      onDone={goBack}
    />
  );
}
