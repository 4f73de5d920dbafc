import { useNavigation } from '@react-navigation/native';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { PasswordField } from '@/ui/form/PasswordField';
import { MessageModal } from '@/ui/MessageModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { useResetPassword } from './useResetPassword';

/** The last step of an individual's forgotten password: the new one. */
export function ResetPasswordIndividual() {
  const navigation = useNavigation();
  const { form, refusal, success, acknowledge } = useResetPassword();
  const openLogin = () => navigation.navigate('Login', undefined, { pop: true });

  return (
    <FormScreen
      onSubmit={form.submit}
      title="For Others"
      onBack={() => navigation.navigate('entry', undefined, { pop: true })}
    >
      <PasswordField autoComplete="new-password" placeholder="Password" {...form.text('password')} />
      <FormError>{refusal}</FormError>
      <RoundedButton label="CHANGE PASSWORD" onPress={form.submit} busy={form.busy} />
      <RoundedButton label="CANCEL" onPress={openLogin} outlined />
      <MessageModal
        visible={success !== ''}
        message={success}
        onClose={() => {
          acknowledge();
          openLogin();
        }}
      />
    </FormScreen>
  );
}
