import { useNavigation } from '@react-navigation/native';
import { ContactSupport } from '@/ui/ContactSupport';
import { INDIA } from '@/ui/form/countries';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { NameFields } from '@/ui/form/NameFields';
import { PhoneField } from '@/ui/form/PhoneField';
import { EmailField, TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';
import { LinkLine } from '../LinkLine';
import { EnquirySentModal } from './EnquirySentModal';
import { OtherSignUpCard } from './OtherSignUpCard';
import { useInsSignup } from './useInsSignup';

/** An institution asks to be contacted; its account is set up by the platform's staff. */
export function InsSignup() {
  const navigation = useNavigation();
  const { form, ...enquiry } = useInsSignup();
  const openSignup = () => navigation.navigate('Signup', { cards: false }, { pop: true });
  const openSignIn = () => navigation.navigate('loginType', { filter: false, header: true }, { pop: true });

  return (
    <FormScreen
      onSubmit={form.submit}
      title="For Institute"
      subtitle="Provide the details and we will contact you within 2 working days"
      onBack={openSignup}
    >
      <TextField
        autoComplete="organization"
        label="Institution Name"
        required
        placeholder="Enter Institution Name"
        {...form.text('instituteName')}
      />
      <NameFields form={form} ask="Enter" />
      <PhoneField label="Phone Number" required placeholder="Phone number" country={INDIA} {...form.text('mobile')} />
      <EmailField label="Email ID" required placeholder="Enter Your Email ID" {...form.text('email')} />
      <TextField
        label="Message"
        multiline
        placeholder="Enter Your Message"
        {...form.text('message', (text) => text.trim() && text)}
      />
      <FormError>{form.failure}</FormError>
      <RoundedButton label="Submit" onPress={form.submit} busy={form.busy} />
      <RoundedButton
        label="Cancel"
        onPress={() => (navigation.canGoBack() ? navigation.goBack() : openSignIn())}
        outlined
      />
      <LinkLine question="Already a Member?" link="Sign In" onPress={openSignIn} />
      <ContactSupport />
      <OtherSignUpCard title="Sign Up" subtitle="as an Others" onPress={openSignup} />
      <EnquirySentModal
        visible={enquiry.sent}
        onHome={() => {
          enquiry.closeSent();
          openSignIn();
        }}
        onDismiss={enquiry.closeSent}
      />
    </FormScreen>
  );
}
