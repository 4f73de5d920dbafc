import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import { useExpiring } from '../useExpiring';
import { useTask } from '../useTask';
import { useCountdown } from './useCountdown';

export type OtpAnswer = { otp: string; transactionId: string };

type OtpExchangeRules = {
  verify: (answer: OtpAnswer) => Promise<ApiEnvelope | null | undefined>;
  isAccepted: (reply: ApiEnvelope) => boolean;
  /** The code was right, and its window has closed. */
  onAccepted: (transactionId: string) => void;
  /** Sends a new code and gives the transaction it belongs to; nothing when that failed. */
  resend: (transactionId: string) => Promise<string | null | undefined>;
  /** How long a resent code stays valid. */
  resentSeconds?: number;
  /** How long a refusal is shown. */
  errorMilliseconds?: number;
};

const VALID_SECONDS = 300;

/** The way of one one-time code: sent, typed in, checked, and sent again when its time is up. `OtpModal` shows it. */
export function useOtpExchange({
  verify,
  isAccepted,
  onAccepted,
  resend,
  resentSeconds = VALID_SECONDS,
  errorMilliseconds = 2000,
}: OtpExchangeRules) {
  const [visible, setVisible] = useState(false);
  const [transactionId, setTransactionId] = useState('');
  const [otp, setOtp] = useState('');
  const [error, setError] = useExpiring('', errorMilliseconds);
  const { remaining, restart } = useCountdown();
  const check = useTask(setError, { quietOnceLeft: true });
  const renewal = useTask(setError, { quietOnceLeft: true });

  const close = () => {
    check.drop();
    renewal.drop();
    setVisible(false);
  };

  return {
    visible,
    otp,
    setOtp,
    error,
    verifying: check.busy,
    resending: renewal.busy,
    remaining,
    /** Opens the window for a code that has just been sent. */
    start(sentTransactionId: string) {
      setTransactionId(sentTransactionId);
      setOtp('');
      setError('');
      restart(VALID_SECONDS);
      setVisible(true);
    },
    close,
    verify: () =>
      check.run(
        () => verify({ otp, transactionId }),
        (reply) => {
          if (reply && isAccepted(reply)) {
            close();
            onAccepted(transactionId);
            return;
          }
          const wrongCode = reply?.status === '404 NOT_FOUND';
          if (wrongCode) setOtp('');
          throw new Refusal(wrongCode ? reply.message : undefined);
        },
      ),
    resend: () =>
      renewal.run(
        () => resend(transactionId),
        (newTransactionId) => {
          if (!newTransactionId) throw new Refusal('The code could not be sent. Please try again.');
          setTransactionId(newTransactionId);
          setOtp('');
          setError('');
          restart(resentSeconds);
        },
      ),
  };
}

export type OtpExchange = ReturnType<typeof useOtpExchange>;
