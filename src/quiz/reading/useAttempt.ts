import { useState } from 'react';
import { resetTo } from '@/core/navigation/navigationRef';
import { useCandidateStatus } from '@/core/session/useCandidateStatus';
import { reloadQuiz } from '../reloadQuiz';
import { returnFromQuiz } from '../returnFromQuiz';
import { readQuizUserId, useQuizPlayer } from '../useQuizPlayer';
import { useTodaysQuiz } from '../useTodaysQuiz';

/** The way from the chosen cards into the quiz, and what may bar it. */
export function useAttempt(selectedIds: string[]) {
  const { quiz } = useTodaysQuiz();
  const [openedAt] = useState(Date.now);
  const { session, profile, userId } = useQuizPlayer(() => reloadQuiz(readQuizUserId, openedAt));
  const [barrier, setBarrier] = useState<'signIn' | 'inactive'>();
  const user = session?.user;

  const status = useCandidateStatus(user?.type === 'CANDIDATE' ? user.userId : undefined);

  const attemptQuizBtnPressed = () => {
    if (status.data === 'INACTIVE') return setBarrier('inactive');
    if (!session?.signedIn) return setBarrier('signIn');
    if (user?.type === 'ADMIN' && profile?.type !== 'FACULTY' && profile?.userType !== 'FACULTY') return;
    const { session_id: sessionId, setnumber, time_frame: timer, date } = quiz ?? {};
    resetTo('QuizDetails', { data: { selectedIds, sessionId, setnumber, userId, timer, date } });
  };

  const close = () => setBarrier(undefined);

  return {
    hasProfile: profile !== null,
    attemptDisabled: !session || (profile !== null && selectedIds.length < (quiz?.min_question ?? 0)),
    attemptQuizBtnPressed,
    signIn: { visible: barrier === 'signIn', onClose: close },
    accessDenied: {
      visible: barrier === 'inactive',
      message: `Access Denied. \n\n Your account is no longer associated with ${user?.instituteName ?? 'your institute'}. Please attempt the quiz using your currently active institute or switch to your individual profile.`,
      onClose() {
        close();
        returnFromQuiz(500, { screen: 'Account', params: { screen: 'Profile' } });
      },
    },
  };
}
