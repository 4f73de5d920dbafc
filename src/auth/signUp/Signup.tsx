import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';
import { CheckBox } from '@/ui/form/CheckBox';
import { FormField } from '@/ui/form/FormField';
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
  const { form, change, country, errors, ...signup } = useSignup();

  return (
    <FormScreen onSubmit={signup.submit} title="For Others" onBack={signup.goBack}>
      <NameFields names={form} onChange={change} errors={errors} />
      <PhoneField
        label="Phone Number"
        required
        placeholder="Phone number"
        country={country}
        onChangeCountry={signup.setCountry}
        value={form.mobile}
        onChangeText={(mobile) => change({ mobile })}
        error={errors.mobile}
      />
      <EmailField
        label="Email ID"
        required={needsEmail(country.callingCode)}
        placeholder="Enter Your Email ID"
        value={form.email}
        onChangeText={(email) => change({ email })}
        error={errors.email}
      />
      <PasswordField
        autoComplete="new-password"
        label="Password"
        required
        placeholder="Enter your Password"
        value={form.password}
        onChangeText={(password) => change({ password })}
        error={errors.password}
      />
      <FormField error={errors.terms}>
        <CheckBox
          label="I accept the Terms and Conditions & Privacy Policy"
          checked={form.termsAccepted}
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
      {signup.registrationError !== '' && <FormField error={signup.registrationError} />}
      <RoundedButton label={t('signUp')} onPress={signup.submit} busy={signup.busy} />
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
