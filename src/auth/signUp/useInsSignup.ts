import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SOMETHING_WENT_WRONG, statusEnum } from '@/core/constants';
import { useParams } from '@/core/navigation/useParams';
import { emailError, hasNoErrors, phoneError, shortTextError, TOO_SHORT } from '@/core/text/formRules';
import { INDIA } from '@/ui/form/countries';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { InstitudeSignupQueryGet } from '../api';

const emptyForm = { instituteName: '', firstName: '', lastName: '', mobile: '', email: '', message: '' };

const errorsOf = (form: typeof emptyForm) => ({
  instituteName: form.instituteName ? '' : 'Please enter institute name',
  firstName: shortTextError(form.firstName, { missing: 'Please enter first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter last name', invalid: TOO_SHORT }),
  mobile: phoneError(form.mobile, INDIA.callingCode),
  email: emailError(form.email, {
    missing: 'Please enter your email ID',
    invalid: 'Please enter your valid email ID',
  }),
});

export function useInsSignup() {
  // An invitation brings the address along.
  const invited = useParams('InsSignupDeeplink').email ?? '';
  const [form, setForm] = useState(emptyForm);
  const [errors, setErrors] = useExpiring<Partial<ReturnType<typeof errorsOf>>>({}, 2000);
  const [refusal, setRefusal] = useExpiring('', 2000);
  const { busy, run } = useTask(() => setRefusal(SOMETHING_WENT_WRONG));
  const [sent, setSent] = useState(false);

  const clear = useCallback(() => setForm({ ...emptyForm, email: invited }), [invited]);
  useFocusEffect(clear);

  const submit = () => {
    const problems = errorsOf(form);
    setErrors(problems);
    if (hasNoErrors(problems)) run(send);
  };

  const send = async () => {
    const reply = await InstitudeSignupQueryGet({ ...form, countryCode: INDIA.callingCode });
    if (reply?.status === statusEnum.CREATE) {
      clear();
      setSent(true);
    } else {
      setRefusal(reply?.message ?? SOMETHING_WENT_WRONG);
    }
  };

  return {
    form,
    change: (changes: Partial<typeof emptyForm>) => setForm((current) => ({ ...current, ...changes })),
    errors,
    refusal,
    busy,
    submit,
    sent,
    closeSent: () => setSent(false),
  };
}
