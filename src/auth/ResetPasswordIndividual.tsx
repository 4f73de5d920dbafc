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
  const [busy, setBusy] = useState(false);
  const [success, setSuccess] = useState('');

  useFocusEffect(useCallback(() => setPassword(''), []));

  const openLogin = () => navigation.navigate('Login', undefined, { pop: true });

  const changePassword = async () => {
    const found = passwordError(password);
    setProblem(found);
    if (found || busy) return;
    setBusy(true);
    const reply = await changeIndividualPassword({
      newPassword: password,
      transactionId,
      type: 'individual',
      userType: '',
    });
    setBusy(false);
    if (reply?.status === '202 ACCEPTED') setSuccess(reply.message ?? 'Your password has been changed.');
    else setRefusal(reply?.message ?? SOMETHING_WENT_WRONG);
  };

  return (
    <FormScreen title="For Others" onBack={() => navigation.navigate('entry', undefined, { pop: true })}>
      <PasswordField
        autoComplete="new-password"
        placeholder="Password"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={changePassword}
        error={problem}
      />
      <FormError>{refusal}</FormError>
      <RoundedButton label="CHANGE PASSWORD" onPress={changePassword} busy={busy} />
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
