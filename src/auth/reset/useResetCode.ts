import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import { useForm } from '@/ui/form/useForm';
import { sentTransaction } from '../rules';

type SendCode = (address: string) => Promise<ApiEnvelope<string> | null | undefined>;

/** The first step of a forgotten password: asks where the code is to be sent, and has it sent. */
export function useResetCode(sendCode: SendCode, onSent: (transactionId: string) => void) {
  const [visible, setVisible] = useState(false);

  const form = useForm({
    quietOnceLeft: true,
    empty: { address: '' },
    errorsOf: ({ address }) => ({ address: address ? '' : 'Please enter your email or phone number' }),
    send: async ({ address }) => {
      const reply = await sendCode(address);
      const transactionId = sentTransaction(reply);
      if (!transactionId) throw new Refusal(reply?.status === '404 NOT_FOUND' ? reply.message : undefined);
      return transactionId;
    },
    onSent: (transactionId) => {
      close();
      onSent(transactionId);
    },
    errorTime: 2000,
  });

  const close = () => {
    setVisible(false);
    form.reset();
  };

  return { visible, form, open: () => setVisible(true), close };
}

export type ResetCode = ReturnType<typeof useResetCode>;
