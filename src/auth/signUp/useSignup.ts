import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Apis } from '@/core/api/endpoints';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useParams } from '@/core/navigation/useParams';
import { auth_service, type UserDetails } from '@/core/session';
import { hasNoErrors } from '@/core/text/formRules';
import { INDIA } from '@/ui/form/countries';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { resendIndividualOtp, setInitializeUserFilter, verifyIndividualOtp } from '../api';
import { enterAsIndividual } from '../enterAsIndividual';
import { requestSession } from '../requestSession';
import { newsFilterId, sentTransaction } from '../rules';
import { emptySignupForm, type SignupForm, signupErrors } from './signupRules';

type Registration = UserDetails & { authToken?: string; transactionId?: string };

export function useSignup() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { cards, screen } = useParams('Signup');
  const [form, setForm] = useState(emptySignupForm);
  const [country, setCountry] = useState(INDIA);
  const [errors, setErrors] = useExpiring<Partial<ReturnType<typeof signupErrors>>>({});
  const [registrationError, setRegistrationError] = useExpiring('');
  const { busy, run } = useTask(() => setRegistrationError(SOMETHING_WENT_WRONG));
  const [registered, setRegistered] = useState<{ user: UserDetails; refreshToken: string }>();

  const keepsForm = screen === 'terms';
  useFocusEffect(
    useCallback(() => {
      if (!keepsForm) setForm(emptySignupForm);
    }, [keepsForm]),
  );

  const verification = useOtpExchange({
    verify: verifyIndividualOtp,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: () => {
      if (!registered) return;
      const { user, refreshToken } = registered;
      run(() => enterAsIndividual(user, refreshToken, newsFilterId(user.email, form.mobile)));
    },
    resend: async (transactionId) => sentTransaction(await resendIndividualOtp(transactionId)),
    errorMilliseconds: 5000,
  });

  const register = async () => {
    const { termsAccepted, ...person } = form;
    const answer = await requestSession<Registration>(
      Apis.IndividualUserRegister,
      { ...person, countryCode: country.callingCode },
      ({ message }) => message === 'Success!',
    );
    if (!answer.user) {
      const noReply = answer.status === undefined;
      return setRegistrationError(
        answer.refusal ?? (noReply ? 'An error occurred during registration' : 'Registration failed'),
      );
    }

    const { authToken, transactionId, customUrl, email, id, userId, name, mobile } = answer.user;
    setInitializeUserFilter({ emailId: newsFilterId(email, form.mobile) });
    if (authToken) await auth_service.setAuthToken(authToken);
    setRegistered({
      user: { customUrl, email, userId: id ?? userId, name, mobile, type: 'INDIVIDUAL' },
      refreshToken: answer.refreshToken,
    });
    verification.start(transactionId ?? '');
  };

  return {
    form,
    change: (changes: Partial<SignupForm>) => setForm((current) => ({ ...current, ...changes })),
    country,
    setCountry,
    errors,
    registrationError,
    busy,
    verification,
    submit: () => {
      const problems = signupErrors(form, country.callingCode, t);
      setErrors(problems);
      if (hasNoErrors(problems)) run(register);
    },
    /** The form is still filled when the reader comes back, whichever way. */
    read: (text: 'Terms' | 'Privacy') => {
      navigation.setParams({ screen: 'terms' });
      navigation.navigate(text);
    },
    goBack: () =>
      cards && navigation.canGoBack() ? navigation.goBack() : navigation.navigate('Login', undefined, { pop: true }),
  };
}
