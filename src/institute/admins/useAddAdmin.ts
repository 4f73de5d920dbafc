import { useState } from 'react';
import { statusEnum } from '@/core/constants';
import { pause } from '@/core/pause';
import { nameLetters } from '@/ui/form/formRules';
import { useForm } from '@/ui/form/useForm';
import { useTask } from '@/ui/useTask';
import { addAdmin, getUserDetailsByEmail } from '../api';
import { adminErrors, cleanEmail, entryOf, isSamePerson, noAdmin } from './adminRules';

type AddAdminRules = {
  instituteId: string;
  instituteEmail: string;
  /** The list of administrators has changed. */
  onAdded: () => void;
};

/** One dialog has to be gone before the next one comes. */
const BETWEEN_DIALOGS = 100;

/**
 * The way to a further administrator: the form, the question, the request. `AddAdminModal` shows it.
 *
 *     const adding = useAddAdmin({ instituteId, instituteEmail, onAdded: reload });
 *     <RoundedButton label="+ Admin" onPress={adding.open} />
 *     <AddAdminModal adding={adding} />
 */
export function useAddAdmin({ instituteId, instituteEmail, onAdded }: AddAdminRules) {
  const [step, setStep] = useState<'form' | 'question'>();
  const [failure, setFailure] = useState('');
  const { busy, run } = useTask(setFailure);
  const form = useForm({
    empty: { ...noAdmin, locked: false },
    errorsOf: adminErrors,
    send: () => {
      setStep(undefined);
      return pause(BETWEEN_DIALOGS);
    },
    onSent: () => setStep('question'),
  });

  /** Every change of the address asks for the person anew. */
  const enterEmail = async (text: string) => {
    const email = cleanEmail(text);
    form.change({ email, locked: false });
    if (!email) return;
    const reply = await getUserDetailsByEmail(email);
    if (!reply) return;
    const known = reply.status === statusEnum.SUCCESS ? reply.body : null;
    form.change((current) => {
      // The address may have changed since, or an unknown person's name been typed.
      const outdated = current.email !== email || (!known && !isSamePerson(current, form.values));
      return outdated ? {} : entryOf(email, known);
    });
  };

  const close = () => {
    setStep(undefined);
    form.reset();
  };

  /** With what was typed. */
  const reopen = async () => {
    setStep(undefined);
    setFailure('');
    await pause(BETWEEN_DIALOGS);
    setStep('form');
  };

  return {
    open() {
      form.reset();
      setStep('form');
    },
    close,
    step,
    form: {
      locked: form.values.locked,
      email: { ...form.text('email'), onChangeText: enterEmail },
      names: { text: (name: 'firstName' | 'lastName') => form.text(name, nameLetters) },
      mobile: form.text('mobile'),
      submit: form.submit,
    },
    question: `Are you sure you want to add ${form.values.firstName} ${form.values.lastName} as admin user?`,
    refuse: reopen,
    confirm() {
      setStep(undefined);
      const { locked: _, ...admin } = form.values;
      run(async () => {
        await addAdmin({ instituteId, instituteEmail, ...admin });
        onAdded();
      }, close);
    },
    sending: busy,
    failure,
    closeFailure: reopen,
  };
}

export type AddAdmin = ReturnType<typeof useAddAdmin>;
