import { useNavigation } from '@react-navigation/native';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { PasswordField } from '@/ui/form/PasswordField';
import { EmailField } from '@/ui/form/TextField';
import { MessageModal } from '@/ui/MessageModal';
import { OtpModal } from '@/ui/otp/OtpModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { LinkLine } from '../LinkLine';
import { ForgotPasswordModal } from '../reset/ForgotPasswordModal';
import { PasswordChangeModal } from '../reset/PasswordChangeModal';
import { useInstitutionReset } from '../reset/useInstitutionReset';
import { OrDivider } from './OrDivider';
import { SignInHelp } from './SignInHelp';
import { useInstitutionLogin } from './useInstitutionLogin';

/** The sign-in of an institution. */
export function InstitutionLogin() {
  const navigation = useNavigation();
  const login = useInstitutionLogin();
  const reset = useInstitutionReset();

  return (
    <FormScreen
      onSubmit={login.submit}
      title="For Institutions"
      onBack={() => navigation.navigate('loginType', { filter: false, header: true }, { pop: true })}
    >
      <EmailField autoComplete="username" placeholder="Enter your Email ID" {...login.text('username')} />
      <PasswordField autoComplete="current-password" placeholder="Enter your Password" {...login.text('password')} />
      <FormError>{login.failure}</FormError>
      <RoundedButton label="Sign In" onPress={login.submit} busy={login.busy} />
      <RoundedButton label="Cancel" onPress={() => navigation.navigate('entry', undefined, { pop: true })} outlined />
      <SignInHelp onForgotPassword={reset.open} />
      <OrDivider />
      <LinkLine question="Not a part of Zentrovia?" link="Sign Up" onPress={() => navigation.navigate('InsSignup')} />
      <ForgotPasswordModal reset={reset} />
      <OtpModal exchange={reset.verification} sentTo="email" />
      <PasswordChangeModal reset={reset} />
      <MessageModal visible={reset.success !== ''} message={reset.success} onClose={reset.acknowledge} />
    </FormScreen>
  );
}
