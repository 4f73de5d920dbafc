import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, isKnownUser, type UserDetails } from '@/core/session';
import { useForm } from '@/ui/form/useForm';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import {
  passwordChangeOtpIndividual,
  passwordChangeOtpResendIndividual,
  resendIndividualOtp,
  verifyIndividualOtp,
} from '../api';
import { enterAsIndividual, type NewSession } from '../enterAsIndividual';
import { refusalText, requestSession } from '../requestSession';
import { useResetCode } from '../reset/useResetCode';
import { newsFilterId, sentTransaction } from '../rules';

type Account = UserDetails & {
  authToken?: string;
  emailVerified?: boolean;
  /** Of the code that was sent because the account is not verified yet. */
  transactionId?: string;
  username?: string;
};

const emptyForm = { identifier: '', password: '' };

const errorsOf = ({ identifier, password }: typeof emptyForm) => ({
  identifier: identifier ? '' : 'Please enter your email or phone number',
  password: password.trim() ? '' : 'Please enter password',
});

/** The sign-in of everybody but institutions, the code of an account that is not verified, and a forgotten password. */
export function useLogin() {
  const navigation = useNavigation();
  const [unverified, setUnverified] = useState<NewSession>();

  useEffect(() => {
    const leaveSignedIn = async () => {
      const user = await auth_service.getUserDetails().catch(() => null);
      if (isKnownUser(user)) resetTo('HomeBase');
    };
    leaveSignedIn();
  }, []);

  const form = useForm({
    quietOnceLeft: true,
    empty: emptyForm,
    errorsOf,
    send: async ({ identifier, password }) => {
      const answer = await requestSession<Account>(Apis.IndividualLogin, { email: identifier, password });
      if (!answer.user) throw new Refusal(refusalText(answer));
      return answer;
    },
    onSent: async ({ user: { authToken, transactionId, emailVerified, ...account }, refreshToken }) => {
      if (emailVerified) {
        const user = { ...account, type: 'INDIVIDUAL' } as const;
        const filterId = newsFilterId(account.email, form.values.identifier);
        await enterAsIndividual({ user, refreshToken, authToken }, filterId);
      } else {
        const { customUrl, email, userId, id, username, type } = account;
        const user = { customUrl, email, userId: userId ?? id, name: username, type: type ?? 'INDIVIDUAL' };
        setUnverified({ user, refreshToken, authToken });
        verification.start(transactionId ?? '');
      }
    },
  });

  const { reset: resetForm } = form;
  useFocusEffect(useCallback(() => resetForm, [resetForm]));

  const verification = useOtpExchange({
    verify: verifyIndividualOtp,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: () => unverified && form.run(() => enterAsIndividual(unverified)),
    resend: async (transactionId) => sentTransaction(await resendIndividualOtp(transactionId)),
    resentSeconds: 100,
  });

  const resetVerification = useOtpExchange({
    verify: verifyIndividualOtp,
    isAccepted: ({ status }) => status === '202 ACCEPTED',
    onAccepted: (transactionId) => navigation.navigate('ResetPassword', { transactionId }),
    resend: async (transactionId) => sentTransaction(await passwordChangeOtpResendIndividual(transactionId)),
  });
  const reset = useResetCode(passwordChangeOtpIndividual, resetVerification.start);

  return { form, verification, reset, resetVerification };
}
