import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useParams } from '@/core/navigation/useParams';
import { auth_service, type UserDetails } from '@/core/session';
import { getUniqueId } from '@/device/deviceInfo';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import {
  fetchZentroviaIdByCandidateId,
  passwordChangeOtpResendStudent,
  passwordChangeOtpStudent,
  verifyStudentOtp,
} from '../api';
import { requestSession } from '../requestSession';
import { useResetCode } from '../reset/useResetCode';
import { firstScreen, sentTransaction } from '../rules';

type Errors = { candidate?: string; password?: string; general?: string };

/** The sign-in of a student at one school, and a forgotten password, which the backend sends. */
export function useStudentLogin() {
  const navigation = useNavigation();
  const { institudeId = '', institudeName = '' } = useParams('studentLogin');
  const [candidateId, setCandidateId] = useState('');
  const [zentRoviaId, setZentRoviaId] = useState('');
  const [password, setPassword] = useState('');
  const [errors, setErrors] = useExpiring<Errors>({});
  const { busy, run } = useTask(() => setErrors({ general: SOMETHING_WENT_WRONG }));
  const [passwordSent, setPasswordSent] = useState(false);
  const newestLookup = useRef(0);

  /**
   * Looks up the product-wide id, which is shown and sent with the sign-in; a failed lookup leaves the one `known`.
   * Only the newest lookup changes what is shown.
   */
  const fetchZentroviaId = async (id: string, known = '') => {
    const lookup = ++newestLookup.current;
    const reply = id ? await fetchZentroviaIdByCandidateId({ candidateId: id, instituteId: institudeId }) : undefined;
    const isFound = reply?.status === '200 OK';
    const isUnknown = reply?.status === '404 NOT_FOUND';
    let found = isUnknown ? '' : known;
    if (isFound) found = reply.body ?? '';
    if (lookup !== newestLookup.current) return found;
    setZentRoviaId(found);
    if (isFound) setErrors({});
    if (isUnknown) setErrors({ candidate: 'Please enter valid candidate id' });
    return found;
  };

  const changeCandidateId = (text: string) => {
    const id = text.trim();
    if (id === candidateId) return;
    setCandidateId(id);
    setZentRoviaId('');
    fetchZentroviaId(id);
  };

  useFocusEffect(
    useCallback(() => {
      newestLookup.current++;
      setCandidateId('');
      setZentRoviaId('');
      setPassword('');
      setErrors({});
    }, [setErrors]),
  );

  const loginClick = () => {
    const problems = {
      candidate: candidateId ? '' : 'Please enter candidate id',
      password: password.trim() ? '' : 'Please enter password',
    };
    setErrors(problems);
    if (!problems.candidate && !problems.password) run(requestSignIn);
  };

  const requestSignIn = async () => {
    const answer = await requestSession<UserDetails>(Apis.CandidateLogin, {
      candidateId,
      zentRoviaId: await fetchZentroviaId(candidateId, zentRoviaId),
      instituteId: institudeId,
      password,
      deviceToken: await getUniqueId(),
    });
    // Left meanwhile, by "Cancel" say: a late reply signs nobody in.
    if (!navigation.isFocused()) return;
    if (!answer.user) {
      const general = answer.status === 401 ? 'Please enter valid password' : answer.refusal || SOMETHING_WENT_WRONG;
      // The lookup may have said that the candidate id is the trouble.
      return setErrors((current) => ({ ...current, general }));
    }

    const user = { ...answer.user, type: 'CANDIDATE' } as const;
    await auth_service.setSessionData(user, answer.refreshToken);
    navigation.navigate('HomeBase', firstScreen(user, 'StudentProfileEdit'), { pop: true });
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
