import { useNavigation } from '@react-navigation/native';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { PasswordField } from '@/ui/form/PasswordField';
import { TextField } from '@/ui/form/TextField';
import { MessageModal } from '@/ui/MessageModal';
import { OtpModal } from '@/ui/otp/OtpModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { ResetPasswordModal } from '../reset/ResetPasswordModal';
import { SignInHelp } from './SignInHelp';
import { useStudentLogin } from './useStudentLogin';

/** A student's second step: the candidate id and the password. */
export function StudentLogin() {
  const navigation = useNavigation();
  const { form, ...login } = useStudentLogin();
  const openSchools = () => navigation.navigate('StudentSchool', undefined, { pop: true });

  return (
    <FormScreen onSubmit={form.submit} title={`For ${login.institudeName}`} onBack={openSchools}>
      <TextField
        autoCapitalize="none"
        autoComplete="username"
        autoCorrect={false}
        label="Candidate ID"
        value={form.values.candidateId}
        onChangeText={login.changeCandidateId}
        error={form.errors.candidateId}
      />
      <TextField label="Zentrovia ID" readOnly value={login.zentRoviaId} />
      <PasswordField autoComplete="current-password" label="Password" {...form.text('password')} />
      <FormError>{form.failure}</FormError>
      <RoundedButton label="Sign In" onPress={form.submit} busy={form.busy} />
      <RoundedButton label="Cancel" onPress={openSchools} outlined />
      <SignInHelp onForgotPassword={login.reset.open} />
      <ResetPasswordModal reset={login.reset} />
      <OtpModal exchange={login.resetVerification} />
      <MessageModal
        visible={login.passwordSent}
        message="Password sent to your email id and mobile no"
        onClose={login.acknowledge}
      />
    </FormScreen>
  );
}
