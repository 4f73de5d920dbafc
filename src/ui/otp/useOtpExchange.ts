import { useRef, useState } from 'react';
import type { ApiEnvelope } from '@/core/api/records';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useExpiring } from '../useExpiring';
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
  const [verifying, setVerifying] = useState(false);
  const [resending, setResending] = useState(false);
  const { remaining, restart } = useCountdown();
  // A reply that comes after its window was closed, or opened for another code, changes nothing.
  const opening = useRef(0);

  return {
    visible,
    otp,
    setOtp,
    error,
    verifying,
    resending,
    remaining,
    /** Opens the window for a code that has just been sent. */
    start(sentTransactionId: string) {
      opening.current++;
      setVerifying(false);
      setResending(false);
      setTransactionId(sentTransactionId);
      setOtp('');
      setError('');
      restart(VALID_SECONDS);
      setVisible(true);
    },
    close() {
      opening.current++;
      setVisible(false);
    },
    async verify() {
      setVerifying(true);
      const asked = opening.current;
      const reply = await verify({ otp, transactionId });
      if (asked !== opening.current) return;
      setVerifying(false);
      if (reply && isAccepted(reply)) {
        setVisible(false);
        onAccepted(transactionId);
        return;
      }
      const wrongCode = reply?.status === '404 NOT_FOUND';
      if (wrongCode) setOtp('');
      setError((wrongCode && reply.message) || SOMETHING_WENT_WRONG);
    },
    async resend() {
      setResending(true);
      const asked = opening.current;
      const newTransactionId = await resend(transactionId);
      if (asked !== opening.current) return;
      setResending(false);
      if (newTransactionId) {
        setTransactionId(newTransactionId);
        setOtp('');
        restart(resentSeconds);
      } else {
        setError('The code could not be sent. Please try again.');
      }
    },
  };
}

export type OtpExchange = ReturnType<typeof useOtpExchange>;
