import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { changePassword, changePasswordOtpResend, otpVerify, passwordChangeOtpInstitute } from '../api';
import { isValidEmail, passwordError } from '../rules';

function emailProblem(email: string) {
  if (!email) return 'Please enter your email';
  return isValidEmail(email) ? '' : 'Please enter a valid email address';
}

/** An institution's forgotten password: the e-mail address, the code that was sent there, the new password. */
export function useInstitutionReset() {
  const [step, setStep] = useState<'none' | 'email' | 'password'>('none');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [error, setError] = useExpiring('');
  const { busy, run } = useTask(() => setError(SOMETHING_WENT_WRONG));
  const [transactionId, setTransactionId] = useState('');
  const [success, setSuccess] = useState('');

  const verification = useOtpExchange({
    verify: otpVerify,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: (accepted) => {
      setTransactionId(accepted);
      setPassword('');
      setStep('password');
    },
    // The same transaction goes on.
    resend: async (current) => ((await changePasswordOtpResend(current))?.status?.startsWith('2') ? current : null),
    errorMilliseconds: 5000,
  });

  const open = (next: typeof step) => {
    setError('');
    setStep(next);
  };

  const clear = useCallback(() => {
    setEmail('');
    setPassword('');
  }, []);
  useFocusEffect(clear);

  const sendCode = async () => {
    const reply = await passwordChangeOtpInstitute(email);
    if (reply?.statusCode === 201 && reply.body) {
      open('none');
      setEmail('');
      verification.start(reply.body.transactionId);
    } else {
      setError(reply?.statusCode === 404 ? 'This email is not registered with us!' : SOMETHING_WENT_WRONG);
    }
  };

  const savePassword = async () => {
    const reply = await changePassword({ newPassword: password, transactionId });
    if (reply?.statusCode === 202) {
      open('none');
      setSuccess(reply.message ?? 'Your password has been changed.');
    } else {
      setError(reply?.message ?? SOMETHING_WENT_WRONG);
    }
  };

  const submit = (problem: string, send: () => Promise<void>) => {
    setError(problem);
    if (!problem) run(send);
  };

  return {
    step,
    email,
    setEmail,
    password,
    setPassword,
    error,
    busy,
    success,
    verification,
    open: () => open('email'),
    /** Closes the window and keeps what was typed. */
    hide: () => open('none'),
    cancel: () => {
      open('none');
      clear();
    },
    sendCode: () => submit(emailProblem(email), sendCode),
    savePassword: () => submit(passwordError(password), savePassword),
    acknowledge: () => setSuccess(''),
  };
}

export type InstitutionReset = ReturnType<typeof useInstitutionReset>;
