import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useParams } from '@/core/navigation/useParams';
import { useForm } from '@/ui/form/useForm';
import { useExpiring } from '@/ui/useExpiring';
import { changeIndividualPassword } from '../api';
import { passwordError } from '../rules';

/** An individual's new password, allowed by the code that was accepted before. */
export function useResetPassword() {
  // A page that is loaded anew has lost it; the backend then refuses, and says so.
  const { transactionId = '' } = useParams('ResetPassword');
  const [refusal, setRefusal] = useExpiring('', 2000);
  const [success, setSuccess] = useState('');

  const form = useForm({
    empty: { password: '' },
    errorsOf: ({ password }) => ({ password: passwordError(password) }),
    send: async ({ password }) => {
      const reply = await changeIndividualPassword({
        newPassword: password,
        transactionId,
        type: 'individual',
        userType: '',
      });
      if (reply?.status !== '202 ACCEPTED') throw new Refusal(reply?.message);
      return reply.message ?? 'Your password has been changed.';
    },
    onSent: setSuccess,
    onFailure: setRefusal,
  });
  useFocusEffect(form.reset);

  return { form, refusal, success, acknowledge: () => setSuccess('') };
}
