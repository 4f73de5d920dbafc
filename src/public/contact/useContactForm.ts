import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import { rememberActor } from '@/core/session/acting';
import { stripTags } from '@/core/text/wording';
import { INDIA } from '@/ui/form/countries';
import { drafts } from '@/ui/form/drafts';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { type ContactErrors, type ContactForm, emptyContact } from './contactRules';

type ContactFormRules = {
  errorsOf: (form: ContactForm) => ContactErrors;
  send: (form: ContactForm) => Promise<ApiEnvelope | null | undefined>;
};

const UNSENT = 'message to the platform';

/** What the two forms share that write to the platform's people. */
export function useContactForm({ errorsOf, send }: ContactFormRules) {
  const [sent, setSent] = useState(false);
  const [failure, setFailure] = useState('');

  const form = useForm({
    empty: { ...emptyContact, country: INDIA },
    errorsOf,
    send: async (values) => {
      const isStillActing = rememberActor();
      const reply = await send(values);
      if (reply?.statusCode === 201) return drafts.forget(UNSENT);
      // It is there again for whoever has left meanwhile. Any sooner, it could be sent twice.
      if (isStillActing()) drafts.keep(UNSENT, values);
      throw new Refusal(stripTags(reply?.message ?? '') || 'Your request could not be sent. Please try again.');
    },
    onSent: () => {
      clear();
      setSent(true);
    },
    onFailure: setFailure,
    failed: 'Your message has not been sent.',
  });

  useUnsavedWork(form.values.message !== '', { isBackFree: true });

  const { reset } = form;
  // The country stays.
  const clear = useCallback(() => reset(drafts.read<ContactForm>(UNSENT) ?? emptyContact), [reset]);
  useFocusEffect(clear);

  return { form, sent, closeSent: () => setSent(false), failure, closeFailure: () => setFailure('') };
}

export type ContactFormState = ReturnType<typeof useContactForm>;
