import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import { useParams } from '@/core/navigation/useParams';
import type { UserDetails } from '@/core/session';
import { INDIA } from '@/ui/form/countries';
import { useForm } from '@/ui/form/useForm';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { resendIndividualOtp, setInitializeUserFilter, verifyIndividualOtp } from '../api';
import { enterAsIndividual, type NewSession } from '../enterAsIndividual';
import { requestSession } from '../requestSession';
import { newsFilterId, sentTransaction } from '../rules';
import { emptySignup, signupErrors, signupRequest } from './signupRules';

type Registration = UserDetails & { authToken?: string; transactionId?: string };

const isAccepted = ({ message }: ApiEnvelope) => message === 'Success!';

export function useSignup() {
  const navigation = useNavigation();
  const { cards, screen } = useParams('Signup');
  const [registered, setRegistered] = useState<NewSession>();

  const form = useForm({
    empty: { ...emptySignup, country: INDIA },
    errorsOf: signupErrors,
    send: async (values) => {
      const answer = await requestSession<Registration>(Apis.IndividualUserRegister, signupRequest(values), {
        isAccepted,
      });
      if (!answer.user) {
        const noReply = answer.status === undefined;
        throw new Refusal(
          answer.refusal ?? (noReply ? 'An error occurred during registration' : 'Registration failed'),
        );
      }
      setInitializeUserFilter({ emailId: newsFilterId(answer.user.email, values.mobile) });
      return answer;
    },
    onSent: ({ user: { authToken, transactionId, customUrl, email, id, userId, name, mobile }, refreshToken }) => {
      const user = { customUrl, email, userId: id ?? userId, name, mobile, type: 'INDIVIDUAL' } as const;
      setRegistered({ user, refreshToken, authToken });
      verification.start(transactionId ?? '');
    },
  });

  const { reset } = form;
  const keepsForm = screen === 'terms';
  useFocusEffect(
    useCallback(() => {
      // The country stays.
      if (!keepsForm) reset(emptySignup);
    }, [keepsForm, reset]),
  );

  const verification = useOtpExchange({
    verify: verifyIndividualOtp,
    isAccepted,
    onAccepted: () => {
      if (!registered) return;
      form.run(() => enterAsIndividual(registered, newsFilterId(registered.user.email, form.values.mobile)));
    },
    resend: async (transactionId) => sentTransaction(await resendIndividualOtp(transactionId)),
    errorMilliseconds: 5000,
  });

  return {
    form,
    verification,
    /** The form is still filled when the reader comes back, whichever way. */
    read: (text: 'Terms' | 'Privacy') => {
      navigation.setParams({ screen: 'terms' });
      navigation.navigate(text);
    },
    goBack: () =>
      cards && navigation.canGoBack() ? navigation.goBack() : navigation.navigate('Login', undefined, { pop: true }),
  };
}
