import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useForm } from '@/ui/form/useForm';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { changePassword, changePasswordOtpResend, otpVerify, passwordChangeOtpInstitute } from '../api';
import { isValidEmail, passwordError } from '../rules';

function emailProblem(email: string) {
  if (!email) return 'Please enter your email';
  return isValidEmail(email) ? '' : 'Please enter a valid email address';
}

/** An institution's forgotten password: the e-mail address, the code that was sent there, the new password. */
export function useInstitutionReset() {
  const [step, setStep] = useState<'none' | 'email' | 'password'>('none');
  const [transactionId, setTransactionId] = useState('');
  const [success, setSuccess] = useState('');

  const address = useForm({
    quietOnceLeft: true,
    empty: { email: '' },
    errorsOf: ({ email }) => ({ email: emailProblem(email) }),
    send: async ({ email }) => {
      const { status, reply } = await passwordChangeOtpInstitute(email);
      if (status === 201 && reply?.statusCode === 201 && reply.body) return reply.body.transactionId;
      throw new Refusal(reply?.statusCode === 404 ? 'This email is not registered with us!' : undefined);
    },
    onSent: (sent) => {
      cancel();
      verification.start(sent);
    },
  });

  const verification = useOtpExchange({
    verify: otpVerify,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: (accepted) => {
      setTransactionId(accepted);
      renewal.reset();
      setStep('password');
    },
    // The same transaction goes on.
    resend: async (current) => ((await changePasswordOtpResend(current))?.status?.startsWith('2') ? current : null),
    errorMilliseconds: 5000,
  });

  const renewal = useForm({
    empty: { password: '' },
    errorsOf: ({ password }) => ({ password: passwordError(password) }),
    send: async ({ password }) => {
      const reply = await changePassword({ newPassword: password, transactionId });
      if (reply?.statusCode !== 202) throw new Refusal(reply?.message);
      return reply.message ?? 'Your password has been changed.';
    },
    onSent: (message) => {
      cancel();
      setSuccess(message);
    },
  });

  const { reset: clearAddress } = address;
  const { reset: clearPassword } = renewal;
  const clear = useCallback(() => {
    clearAddress();
    clearPassword();
  }, [clearAddress, clearPassword]);
  useFocusEffect(clear);

  const cancel = () => {
    setStep('none');
    clear();
  };

  return {
    step,
    address,
    renewal,
    verification,
    open: () => setStep('email'),
    cancel,
    /** Closes the window and keeps what was typed. */
    hide: () => {
      setStep('none');
      address.drop();
      renewal.drop();
    },
    success,
    acknowledge: () => setSuccess(''),
  };
}

export type InstitutionReset = ReturnType<typeof useInstitutionReset>;
