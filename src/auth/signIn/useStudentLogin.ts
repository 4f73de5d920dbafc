import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import { TIME_LIMIT } from '@/core/constants';
import { resetTo } from '@/core/navigation/navigationRef';
import { useParams } from '@/core/navigation/useParams';
import { auth_service, type UserDetails } from '@/core/session';
import { getUniqueId } from '@/device/deviceInfo';
import { useForm } from '@/ui/form/useForm';
import { useOtpExchange } from '@/ui/otp/useOtpExchange';
import { passwordChangeOtpResendStudent, passwordChangeOtpStudent, verifyStudentOtp } from '../api';
import { requestSession } from '../requestSession';
import { useResetCode } from '../reset/useResetCode';
import { firstScreen, sentTransaction } from '../rules';
import { useZentroviaId } from './useZentroviaId';

const emptyForm = { candidateId: '', password: '' };

const errorsOf = ({ candidateId, password }: typeof emptyForm) => ({
  candidateId: candidateId ? '' : 'Please enter candidate id',
  password: password.trim() ? '' : 'Please enter password',
});

/** The sign-in of a student at one school, and a forgotten password, which the backend sends. */
export function useStudentLogin() {
  const { institudeId = '', institudeName = '' } = useParams('studentLogin');
  const [passwordSent, setPasswordSent] = useState(false);

  const form = useForm({
    quietOnceLeft: true,
    empty: emptyForm,
    errorsOf,
    send: async ({ candidateId, password }) => {
      // One limit for both requests: a silent backend keeps nobody waiting twice.
      const end = Date.now() + TIME_LIMIT;
      const request = {
        candidateId,
        zentRoviaId: await lookUp(candidateId, zentRoviaId),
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

  const { zentRoviaId, lookUp, forget } = useZentroviaId(institudeId, (error) =>
    setErrors(error ? { candidateId: error } : {}),
  );

  const changeCandidateId = (text: string) => {
    const candidateId = text.trim();
    if (candidateId === values.candidateId) return;
    change({ candidateId });
    forget();
    lookUp(candidateId);
  };

  useFocusEffect(
    useCallback(() => {
      forget();
      reset();
    }, [forget, reset]),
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
