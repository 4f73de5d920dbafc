import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ApiEnvelope } from '@/core/api/records';
import { stripTags } from '@/core/text/wording';
import { INDIA } from '@/ui/form/countries';
import { useExpiring } from '@/ui/useExpiring';
import type { ContactRequest } from './api';

const emptyForm = {
  firstName: '',
  lastName: '',
  email: '',
  mobile: '',
  instituteName: '',
  designation: '',
  message: '',
};

export type ContactForm = typeof emptyForm;
export type ContactErrors = Partial<Record<'firstName' | 'lastName' | 'email' | 'mobile' | 'message', string>>;

type ContactFormRules = {
  errorsOf: (form: ContactForm, callingCode: string) => ContactErrors;
  send: (request: ContactRequest, form: ContactForm) => Promise<ApiEnvelope | null | undefined>;
};

/** What the two forms share that write to the platform's people. */
export function useContactForm({ errorsOf, send }: ContactFormRules) {
  const [form, setForm] = useState(emptyForm);
  const [country, setCountry] = useState(INDIA);
  const [errors, setErrors] = useExpiring<ContactErrors>({});
  const [busy, setBusy] = useState(false);
  const [sent, setSent] = useState(false);
  const [failure, setFailure] = useState('');

  useFocusEffect(useCallback(() => setForm(emptyForm), []));

  const submit = async () => {
    const problems = errorsOf(form, country.callingCode);
    setErrors(problems);
    if (busy || Object.values(problems).some((problem) => problem)) return;

    setBusy(true);
    const { email, firstName, lastName, mobile, message } = form;
    const reply = await send({ email, firstName, lastName, mobile, countryCode: country.callingCode, message }, form);
    setBusy(false);
    if (reply?.statusCode === 201) {
      setForm(emptyForm);
      setSent(true);
    } else {
      setFailure(stripTags(reply?.message ?? '') || 'Your request could not be sent. Please try again.');
    }
  };

  return {
    form,
    change: (changes: Partial<ContactForm>) => setForm((current) => ({ ...current, ...changes })),
    country,
    setCountry,
    errors,
    busy,
    submit,
    sent,
    closeSent: () => setSent(false),
    failure,
    closeFailure: () => setFailure(''),
  };
}

export type ContactFormState = ReturnType<typeof useContactForm>;
