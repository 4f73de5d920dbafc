import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, isKnownUser, type UserDetails } from '@/core/session';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import {
  passwordChangeOtpIndividual,
  passwordChangeOtpResendIndividual,
  resendIndividualOtp,
  verifyIndividualOtp,
} from '../api';
import { enterAsIndividual } from '../enterAsIndividual';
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

type Errors = { identifier?: string; password?: string; signIn?: string };

/** The sign-in of everybody but institutions, the code of an account that is not verified, and a forgotten password. */
export function useLogin() {
  const navigation = useNavigation();
  const [identifier, setIdentifier] = useState('');
  const [password, setPassword] = useState('');
  const [errors, setErrors] = useExpiring<Errors>({});
  const { busy, run } = useTask(() => setErrors({ signIn: SOMETHING_WENT_WRONG }));
  const [unverified, setUnverified] = useState<{ user: UserDetails; refreshToken: string }>();

  useEffect(() => {
    const leaveSignedIn = async () => {
      const user = await auth_service.getUserDetails().catch(() => null);
      if (isKnownUser(user)) resetTo('HomeBase');
    };
    leaveSignedIn();
  }, []);

  useFocusEffect(
    useCallback(
      () => () => {
        setIdentifier('');
        setPassword('');
      },
      [],
    ),
  );

  const verification = useOtpExchange({
    verify: verifyIndividualOtp,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: () => unverified && run(() => enterAsIndividual(unverified.user, unverified.refreshToken)),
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

  const signIn = () => {
    const problems = {
      identifier: identifier ? '' : 'Please enter your email or phone number',
      password: password.trim() ? '' : 'Please enter password',
    };
    setErrors(problems);
    if (!problems.identifier && !problems.password) run(requestSignIn);
  };

  const requestSignIn = async () => {
    const answer = await requestSession<Account>(Apis.IndividualLogin, { email: identifier, password });
    // Left meanwhile, by "Cancel" say: a late reply signs nobody in.
    if (!navigation.isFocused()) return;
    if (!answer.user) return setErrors({ signIn: refusalText(answer) });

    const { authToken, transactionId, emailVerified, ...account } = answer.user;
    if (authToken) await auth_service.setAuthToken(authToken);
    if (emailVerified) {
      const user = { ...account, type: 'INDIVIDUAL' } as const;
      return enterAsIndividual(user, answer.refreshToken, newsFilterId(account.email, identifier));
    }
    const { customUrl, email, userId, id, username, type } = account;
    const user = { customUrl, email, userId: userId ?? id, name: username, type: type ?? 'INDIVIDUAL' };
    setUnverified({ user, refreshToken: answer.refreshToken });
    verification.start(transactionId ?? '');
  };

  return {
    identifier,
    setIdentifier,
    password,
    setPassword,
    errors,
    busy,
    signIn,
    verification,
    reset,
    resetVerification,
  };
}
