import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { TIME_LIMIT } from '@/core/constants';
import { resetTo } from '@/core/navigation/navigationRef';
import { useParams } from '@/core/navigation/useParams';
import { auth_service, type UserDetails } from '@/core/session';
import { getUniqueId } from '@/device/deviceInfo';
import { useForm } from '@/ui/form/useForm';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { Refusal } from '@/ui/useTask';
import {
  fetchZentroviaIdByCandidateId,
  passwordChangeOtpResendStudent,
  passwordChangeOtpStudent,
  verifyStudentOtp,
} from '../api';
import { requestSession } from '../requestSession';
import { useResetCode } from '../reset/useResetCode';
import { firstScreen, sentTransaction } from '../rules';

const emptyForm = { candidateId: '', password: '' };

const errorsOf = ({ candidateId, password }: typeof emptyForm) => ({
  candidateId: candidateId ? '' : 'Please enter candidate id',
  password: password.trim() ? '' : 'Please enter password',
});

/** The sign-in of a student at one school, and a forgotten password, which the backend sends. */
export function useStudentLogin() {
  const { institudeId = '', institudeName = '' } = useParams('studentLogin');
  const [zentRoviaId, setZentRoviaId] = useState('');
  const [passwordSent, setPasswordSent] = useState(false);
  const newestLookup = useRef(0);

  const form = useForm({
    empty: emptyForm,
    errorsOf,
    send: async ({ candidateId, password }) => {
      // One limit for both requests: a silent backend keeps nobody waiting twice.
      const end = Date.now() + TIME_LIMIT;
      const request = {
        candidateId,
        zentRoviaId: await fetchZentroviaId(candidateId, zentRoviaId),
        instituteId: institudeId,
        password,
        deviceToken: await getUniqueId(),
      };
      const answer = await requestSession<UserDetails>(Apis.CandidateLogin, request, { timeLimit: end - Date.now() });
      // The lookup may have said already that the candidate id is the trouble.
      if (!answer.user) throw new Refusal(answer.status === 401 ? 'Please enter valid password' : answer.refusal);
      return answer;
    },
    onSent: async (answer) => {
      const user = { ...answer.user, type: 'CANDIDATE' } as const;
      await auth_service.setSessionData(user, answer.refreshToken);
      resetTo('HomeBase', firstScreen(user, 'StudentProfileEdit'));
    },
  });
  const { values, change, reset, setErrors } = form;

  /**
   * Looks up the product-wide id, which is shown and sent with the sign-in; a failed lookup leaves the one `known`.
   * Only the newest lookup changes what is shown.
   */
  async function fetchZentroviaId(id: string, known = ''): Promise<string> {
    const lookup = ++newestLookup.current;
    const reply = id ? await fetchZentroviaIdByCandidateId({ candidateId: id, instituteId: institudeId }) : undefined;
    const isFound = reply?.status === '200 OK';
    const isUnknown = reply?.status === '404 NOT_FOUND';
    let found = isUnknown ? '' : known;
    if (isFound) found = reply.body ?? '';
    if (lookup !== newestLookup.current) return found;
    setZentRoviaId(found);
    if (isFound) setErrors({});
    if (isUnknown) setErrors({ candidateId: 'Please enter valid candidate id' });
    return found;
  }

  const changeCandidateId = (text: string) => {
    const candidateId = text.trim();
    if (candidateId === values.candidateId) return;
    change({ candidateId });
    setZentRoviaId('');
    fetchZentroviaId(candidateId);
  };

  useFocusEffect(
    useCallback(() => {
      newestLookup.current++;
      setZentRoviaId('');
      reset();
    }, [reset]),
  );

  const resetVerification = useOtpExchange({
    verify: verifyStudentOtp,
    isAccepted: ({ status }) => status === '202 ACCEPTED',
    onAccepted: () => setPasswordSent(true),
    resend: async (transactionId) => sentTransaction(await passwordChangeOtpResendStudent(transactionId)),
  });

  return {
    institudeName,
    form,
    changeCandidateId,
    zentRoviaId,
    reset: useResetCode(passwordChangeOtpStudent, resetVerification.start),
    resetVerification,
    passwordSent,
    acknowledge: () => setPasswordSent(false),
  };
}
