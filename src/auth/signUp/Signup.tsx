import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';
import { CheckBox } from '@/ui/form/CheckBox';
import { FormError, FormField } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { NameFields } from '@/ui/form/NameFields';
import { PasswordField } from '@/ui/form/PasswordField';
import { PhoneField } from '@/ui/form/PhoneField';
import { EmailField } from '@/ui/form/TextField';
import { OtpModal } from '@/ui/otp/OtpModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { LinkLine } from '../LinkLine';
import { OtherSignUpCard } from './OtherSignUpCard';
import { needsEmail } from './signupRules';
import { useSignup } from './useSignup';

/** Where an individual reader creates an account. */
export function Signup() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { form, ...signup } = useSignup();
  const { values, change } = form;

  return (
    <FormScreen onSubmit={form.submit} title="For Others" onBack={signup.goBack}>
      <NameFields form={form} />
      <PhoneField
        label="Phone Number"
        required
        placeholder="Phone number"
        country={values.country}
        onChangeCountry={(country) => change({ country })}
        {...form.text('mobile')}
      />
      <EmailField
        label="Email ID"
        required={needsEmail(values.country)}
        placeholder="Enter Your Email ID"
        {...form.text('email')}
      />
      <PasswordField
        autoComplete="new-password"
        label="Password"
        required
        placeholder="Enter your Password"
        {...form.text('password')}
      />
      <FormField error={form.errors.termsAccepted}>
        <CheckBox
          label="I accept the Terms and Conditions & Privacy Policy"
          checked={values.termsAccepted}
          onChange={(termsAccepted) => change({ termsAccepted })}
        >
          <Text style={styles.text}>
            I accept the{' '}
            <Text accessibilityRole="button" onPress={() => signup.read('Terms')} style={styles.link}>
              Terms and Conditions
            </Text>{' '}
            &{' '}
            <Text accessibilityRole="button" onPress={() => signup.read('Privacy')} style={styles.link}>
              Privacy Policy
            </Text>
          </Text>
        </CheckBox>
      </FormField>
      <FormError>{form.failure}</FormError>
      <RoundedButton label={t('signUp')} onPress={form.submit} busy={form.busy} />
      <RoundedButton label="Cancel" onPress={() => navigation.navigate('Login', undefined, { pop: true })} outlined />
      <LinkLine
        question="Already a Member?"
        link="Sign In"
        onPress={() => navigation.navigate('loginType', { filter: true, header: true })}
      />
      <ContactSupport />
      <OtherSignUpCard
        title="Register"
        subtitle="as an Institute/Educator"
        onPress={() => navigation.navigate('InsSignup')}
      />
      <OtpModal exchange={signup.verification} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.dimGray, flex: 1, fontFamily: fonts.regular, fontSize: size.description },
  link: { color: colors.OldPink, fontFamily: fonts.semibold, textDecorationLine: 'underline' },
});
