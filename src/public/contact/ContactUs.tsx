import { useNavigation } from '@react-navigation/native';
import { contactUs } from './api';
import { ContactFormScreen } from './ContactFormScreen';
import { contactErrors, contactRequest } from './contactRules';
import { useContactForm } from './useContactForm';

/** Writes to the support desk. */
export function ContactUs() {
  const navigation = useNavigation();
  const contact = useContactForm({ errorsOf: contactErrors, send: (form) => contactUs(contactRequest(form)) });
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
