import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import type { RouteParams } from '@/core/navigation/routes';
import { FormError } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { PasswordField } from '@/ui/form/PasswordField';
import { MessageModal } from '@/ui/MessageModal';
import { RoundedButton } from '@/ui/RoundedButton';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { changeIndividualPassword } from './api';
import { passwordError } from './rules';

/** The last step of an individual's forgotten password: the new one. */
export function ResetPasswordIndividual() {
  const navigation = useNavigation();
  // A page that is loaded anew has lost it; the backend then refuses, and says so.
  const transactionId = useRoute<RouteProp<RouteParams, 'ResetPassword'>>().params?.transactionId ?? '';
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useExpiring('');
  const [refusal, setRefusal] = useExpiring('', 2000);
  const { busy, run } = useTask(() => setRefusal(SOMETHING_WENT_WRONG));
  const [success, setSuccess] = useState('');

  useFocusEffect(useCallback(() => setPassword(''), []));

  const openLogin = () => navigation.navigate('Login', undefined, { pop: true });

  const submit = () => {
    const found = passwordError(password);
    setProblem(found);
    if (!found) run(changePassword);
  };

  const changePassword = async () => {
    const reply = await changeIndividualPassword({
      newPassword: password,
      transactionId,
      type: 'individual',
      userType: '',
    });
    if (reply?.status === '202 ACCEPTED') setSuccess(reply.message ?? 'Your password has been changed.');
    else setRefusal(reply?.message ?? SOMETHING_WENT_WRONG);
  };

  return (
    <FormScreen
      onSubmit={submit}
      title="For Others"
      onBack={() => navigation.navigate('entry', undefined, { pop: true })}
    >
      <PasswordField
        autoComplete="new-password"
        placeholder="Password"
        value={password}
        onChangeText={setPassword}
        error={problem}
      />
      <FormError>{refusal}</FormError>
      <RoundedButton label="CHANGE PASSWORD" onPress={submit} busy={busy} />
      <RoundedButton label="CANCEL" onPress={openLogin} outlined />
      <MessageModal
        visible={success !== ''}
        type="success"
        message={success}
        onClose={() => {
          setSuccess('');
          openLogin();
        }}
      />
    </FormScreen>
  );
}
