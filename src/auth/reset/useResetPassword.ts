import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useParams } from '@/core/navigation/useParams';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { changeIndividualPassword } from '../api';
import { passwordError } from '../rules';

/** An individual's new password, allowed by the code that was accepted before. */
export function useResetPassword() {
  // A page that is loaded anew has lost it; the backend then refuses, and says so.
  const { transactionId = '' } = useParams('ResetPassword');
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useExpiring('');
  const [refusal, setRefusal] = useExpiring('', 2000);
  const { busy, run } = useTask(() => setRefusal(SOMETHING_WENT_WRONG));
  const [success, setSuccess] = useState('');

  useFocusEffect(useCallback(() => setPassword(''), []));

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

  const submit = () => {
    const found = passwordError(password);
    setProblem(found);
    if (!found) run(changePassword);
  };

  return { password, setPassword, problem, refusal, busy, submit, success, acknowledge: () => setSuccess('') };
}
