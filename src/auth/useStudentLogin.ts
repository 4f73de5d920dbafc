import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import type { RouteParams } from '@/core/navigation/routes';
import { auth_service, type UserDetails } from '@/core/session';
import { getUniqueId } from '@/device/deviceInfo';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { useExpiring } from '@/ui/useExpiring';
import {
  fetchZentroviaIdByCandidateId,
  passwordChangeOtpResendStudent,
  passwordChangeOtpStudent,
  verifyStudentOtp,
} from './api';
import { requestSession } from './requestSession';
import { sentTransaction } from './rules';
import { useResetCode } from './useResetCode';

type Errors = { candidate?: string; password?: string; general?: string };

/** The sign-in of a student at one school, and a forgotten password, which the backend sends. */
export function useStudentLogin() {
  const navigation = useNavigation();
  const { institudeId = '', institudeName = '' }: Partial<RouteParams['studentLogin']> =
    useRoute<RouteProp<RouteParams, 'studentLogin'>>().params ?? {};
  const [candidateId, setCandidateId] = useState('');
  const [zentRoviaId, setZentRoviaId] = useState('');
  const [password, setPassword] = useState('');
  const [errors, setErrors] = useExpiring<Errors>({});
  const [busy, setBusy] = useState(false);
  const [passwordSent, setPasswordSent] = useState(false);
  const latestId = useRef('');

  /** Looks up the product-wide id, which is shown and sent with the sign-in. Only the id on show may answer. */
  const fetchZentroviaId = async (id: string) => {
    const reply = id ? await fetchZentroviaIdByCandidateId({ candidateId: id, instituteId: institudeId }) : undefined;
    const found = reply?.status === '200 OK' ? (reply.body ?? '') : '';
    if (latestId.current !== id) return found;
    setZentRoviaId(found);
    if (found) setErrors({});
    if (reply?.status === '404 NOT_FOUND') setErrors({ candidate: 'Please enter valid candidate id' });
    return found;
  };

  const changeCandidateId = (text: string) => {
    const id = text.trim();
    if (id === candidateId) return;
    setCandidateId(id);
    setZentRoviaId('');
    latestId.current = id;
    fetchZentroviaId(id);
  };

  useFocusEffect(
    useCallback(() => {
      latestId.current = '';
      setCandidateId('');
      setZentRoviaId('');
      setPassword('');
      setErrors({});
    }, [setErrors]),
  );

  const loginClick = async () => {
    if (busy) return;
    const problems = {
      candidate: candidateId ? '' : 'Please enter candidate id',
      password: password.trim() ? '' : 'Please enter password',
    };
    setErrors(problems);
    if (problems.candidate || problems.password) return;

    setBusy(true);
    const answer = await requestSession<UserDetails>(Apis.CandidateLogin, {
      candidateId,
      zentRoviaId: await fetchZentroviaId(candidateId),
      instituteId: institudeId,
      password,
      deviceToken: await getUniqueId(),
    });
    setBusy(false);
    if (!answer.user) {
      const wrongPassword = answer.status === 401;
      return setErrors({
        general: wrongPassword ? 'Please enter valid password' : (answer.refusal ?? SOMETHING_WENT_WRONG),
      });
    }

    const user = { ...answer.user, type: 'CANDIDATE' } as const;
    await auth_service.setSessionData(user, answer.refreshToken);
    navigation.navigate(
      'HomeBase',
      user.profileCompleted
        ? { screen: 'HomeNavigation', params: { screen: 'Home' } }
        : { screen: 'Account', params: { screen: 'StudentProfileEdit', initial: false } },
      { pop: true },
    );
  };

  const resetVerification = useOtpExchange({
    verify: verifyStudentOtp,
    isAccepted: ({ status }) => status === '202 ACCEPTED',
    onAccepted: () => setPasswordSent(true),
    resend: async (transactionId) => sentTransaction(await passwordChangeOtpResendStudent(transactionId)),
  });
  const reset = useResetCode(passwordChangeOtpStudent, resetVerification.start);

  return {
    institudeName,
    candidateId,
    changeCandidateId,
    zentRoviaId,
    password,
    setPassword,
    errors,
    busy,
    loginClick,
    reset,
    resetVerification,
    passwordSent,
    acknowledge: () => setPasswordSent(false),
  };
}
