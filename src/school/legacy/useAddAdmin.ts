import { useForm } from '@/ui/form/useForm';
import type { QuestionState } from '@/ui/question/useQuestion';
import { addAdminByInstitute, type School } from '../admins/api';
import { findUserByEmail } from '../person/api';
import { adminErrors, cleanEmail, entryOf, isSamePerson, noAdmin } from './adminRules';

type AddAdminRules = {
  school: School;
  /** Asks before anything is sent. */
  question: QuestionState;
  onAdded: () => void;
};

/** The form for a further administrator. */
export function useAddAdmin({ school, question, onAdded }: AddAdminRules) {
  const form = useForm({
    empty: { ...noAdmin, locked: false },
    errorsOf: adminErrors,
    send: async ({ locked: _, ...admin }) => admin,
    onSent: (admin) =>
      question.ask({
        message: `Are you sure you want to add ${admin.firstName} ${admin.lastName} as admin user?`,
        send: () => addAdminByInstitute({ ...school, ...admin }),
        onDone: onAdded,
      }),
  });

  /** Every change of the address asks for the person anew. */
  const enterEmail = async (text: string) => {
    const email = cleanEmail(text);
    form.change({ email, locked: false });
    if (!email) return;
    const known = await findUserByEmail(email).catch(() => undefined);
    if (known === undefined) return;
    form.change((current) => {
      // The address may have changed since, or an unknown person's name been typed.
      const outdated = current.email !== email || (!known && !isSamePerson(current, form.values));
      return outdated ? {} : entryOf(email, known);
    });
  };

  return {
    locked: form.values.locked,
    email: { ...form.text('email'), onChangeText: enterEmail },
    names: { text: (name: 'firstName' | 'lastName') => form.text(name) },
    mobile: form.text('mobile'),
    submit: form.submit,
  };
}
