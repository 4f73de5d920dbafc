import { useRef, useState } from 'react';
import type { ApiEnvelope } from '@/core/api/records';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { sentTransaction } from '../rules';

type SendCode = (address: string) => Promise<ApiEnvelope<string> | null | undefined>;

/** The first step of a forgotten password: asks where the code is to be sent, and has it sent. */
export function useResetCode(sendCode: SendCode, onSent: (transactionId: string) => void) {
  const [visible, setVisible] = useState(false);
  const [address, setAddress] = useState('');
  const [error, setError] = useExpiring('', 2000);
  const { busy, run } = useTask(() => setError(SOMETHING_WENT_WRONG));
  const wanted = useRef(false);

  const close = () => {
    wanted.current = false;
    setVisible(false);
    setAddress('');
  };

  const send = async () => {
    const reply = await sendCode(address);
    // Cancelled meanwhile.
    if (!wanted.current) return;
    const transactionId = sentTransaction(reply);
    if (transactionId) {
      close();
      onSent(transactionId);
    } else {
      setError((reply?.status === '404 NOT_FOUND' && reply.message) || SOMETHING_WENT_WRONG);
    }
  };

  return {
    visible,
    address,
    setAddress,
    error,
    busy,
    open: () => {
      wanted.current = true;
      setVisible(true);
    },
    close,
    submit: () => (address ? run(send) : setError('Please enter your email or phone number')),
  };
}

export type ResetCode = ReturnType<typeof useResetCode>;
