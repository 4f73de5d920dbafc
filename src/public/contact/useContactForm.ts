import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ApiEnvelope } from '@/core/api/records';
import { hasNoErrors } from '@/core/text/formRules';
import { stripTags } from '@/core/text/wording';
import { INDIA } from '@/ui/form/countries';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import type { ContactRequest } from './api';

const NOT_SENT = 'Your request could not be sent. Please try again.';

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
  const [sent, setSent] = useState(false);
  const [failure, setFailure] = useState('');
  const { busy, run } = useTask(() => setFailure(NOT_SENT));

  useFocusEffect(useCallback(() => setForm(emptyForm), []));

  const submit = () => {
    const problems = errorsOf(form, country.callingCode);
    setErrors(problems);
    if (hasNoErrors(problems)) run(sendRequest);
  };

  const sendRequest = async () => {
    const { email, firstName, lastName, mobile, message } = form;
    const reply = await send({ email, firstName, lastName, mobile, countryCode: country.callingCode, message }, form);
    if (reply?.statusCode === 201) {
      setForm(emptyForm);
      setSent(true);
    } else {
      setFailure(stripTags(reply?.message ?? '') || NOT_SENT);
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
