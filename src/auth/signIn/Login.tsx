import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { PasswordField } from '@/ui/form/PasswordField';
import { EmailField } from '@/ui/form/TextField';
import { OtpModal } from '@/ui/otp/OtpModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { LinkLine } from '../LinkLine';
import { ResetPasswordModal } from '../reset/ResetPasswordModal';
import { OrDivider } from './OrDivider';
import { SignInHelp } from './SignInHelp';
import { useLogin } from './useLogin';

/** The sign-in of readers, faculty, administrators and students with a linked profile. */
export function Login() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { form, ...login } = useLogin();
  const signUp = () => navigation.navigate('Signup', { cards: false });

  return (
    <FormScreen
      onSubmit={form.submit}
      title="For Others"
      onBack={() => navigation.navigate('loginType', { filter: false, header: true }, { pop: true })}
    >
      <EmailField autoComplete="username" placeholder="Enter Your Phone Number/Email" {...form.text('identifier')} />
      <PasswordField autoComplete="current-password" placeholder="Enter Your Password" {...form.text('password')} />
      <FormError>{form.failure}</FormError>
      <RoundedButton label={t('signIn').toUpperCase()} onPress={form.submit} busy={form.busy} />
      <RoundedButton label={t('signUp').toUpperCase()} onPress={signUp} disabled={form.busy} outlined />
      <SignInHelp onForgotPassword={login.reset.open} />
      <OrDivider />
      <LinkLine question="Not a part of Zentrovia?" link="Sign Up" onPress={signUp} />
      <ResetPasswordModal reset={login.reset} />
      <OtpModal exchange={login.resetVerification} />
      <OtpModal exchange={login.verification} />
    </FormScreen>
  );
}
