import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { statusEnum } from '@/core/constants';
import { useParams } from '@/core/navigation/useParams';
import { INDIA } from '@/ui/form/countries';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { InstitudeSignupQueryGet } from '../api';
import { emptyEnquiry, enquiryErrors } from './enquiryRules';

export function useInsSignup() {
  // An invitation brings the address along.
  const invited = useParams('InsSignupDeeplink').email ?? '';
  const [sent, setSent] = useState(false);

  const form = useForm({
    empty: emptyEnquiry,
    errorsOf: enquiryErrors,
    send: async (values) => {
      const reply = await InstitudeSignupQueryGet({ ...values, countryCode: INDIA.callingCode });
      if (reply?.status !== statusEnum.CREATE) throw new Refusal(reply?.message);
    },
    onSent: () => {
      clear();
      setSent(true);
    },
    errorTime: 2000,
  });

  useUnsavedWork(form.values.message !== '', { isBackFree: true });

  const { reset } = form;
  const clear = useCallback(() => reset({ ...emptyEnquiry, email: invited }), [reset, invited]);
  useFocusEffect(clear);

  return { form, sent, closeSent: () => setSent(false) };
}
