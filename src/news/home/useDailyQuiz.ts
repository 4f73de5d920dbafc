import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { auth_service, getuserId, quizUserId, type UserDetails } from '@/core/session';
import { getStudentDataByCustomUrl } from '@/core/session/profiles';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { quizSessionFetched } from '@/core/store/quizNews';
import { getUniqueId } from '@/device/deviceInfo';
import { getCustomizeQuizEligibility, getSubscribedInstitudeList } from '@/quiz/api';
import { fetchTodaysQuiz } from '@/quiz/fetchTodaysQuiz';
import type { LinkedInstituteProfile } from '@/quiz/records';
import { showAlert } from '@/ui/alert';
import { useTask } from '@/ui/useTask';

const NOT_LOADED = 'The quiz could not be loaded. Please try again.';

type Player = {
  user: UserDetails | null;
  /** Whose linked students may play. */
  reader: UserDetails | null;
  signedIn: boolean;
};

/** The way from the news home into the day's quiz. */
export function useDailyQuiz({ user, reader, signedIn }: Player) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const storedProfile = useAppSelector((state) => state.userCustomUrlData.data);
  // A student's sign-in stores none.
  const profile = storedProfile ?? user;
  const [chooserVisible, setChooserVisible] = useState(false);
  const { busy, run } = useTask(() => showAlert('', NOT_LOADED));

  const mobile = reader?.type === 'INDIVIDUAL' ? reader.mobile : undefined;
  const linked = useLoad(['linked institutes', mobile], () => getSubscribedInstitudeList({ mobile }), {
    enabled: mobile !== undefined,
  });

  /** Gives whether there is a quiz. */
  const play = async (changeUser: boolean) => {
    const session = auth_service.getSessionNumber();
    const userId = (await getuserId()) || (await getUniqueId());
    const quiz = await fetchTodaysQuiz(userId);
    if (session !== auth_service.getSessionNumber()) return false;
    dispatch(quizSessionFetched(quiz));
    if (quiz) navigation.navigate('QuizNews', { newsItemId: '', switchNew: false, changeUser });
    else showAlert('', NOT_LOADED);
    return quiz !== null;
  };

  const start = () =>
    run(async () => {
      if (signedIn) {
        const hasToChoose = await getCustomizeQuizEligibility({ userId: quizUserId(profile) });
        if (hasToChoose) return navigation.navigate('QuizCategory', { switchNew: false });
      }
      const students = linked.data ?? (mobile ? (await linked.reload()).data : null);
      if (profile?.type === 'INDIVIDUAL' && students && students.length > 1) setChooserVisible(true);
      else await play(false);
    });

  /** The reader plays as a student until the quiz gives the account back. */
  const playAs = ({ customUrl }: LinkedInstituteProfile) => {
    setChooserVisible(false);
    return run(async () => {
      const session = auth_service.getSessionNumber();
      const isOver = () => session !== auth_service.getSessionNumber();
      const [account, previousUser, sessionId] = await Promise.all([
        auth_service.getUserDetails(),
        auth_service.getPreviousUserDetails(),
        auth_service.getSessionId(),
      ]);
      const reply = await getStudentDataByCustomUrl(customUrl);
      if (isOver()) return;
      if (!account || reply?.statusCode !== 200 || !reply.body) throw new Error('No such student');

      const restore = async () => {
        if (isOver()) return;
        await auth_service.updateUserData(account);
        if (previousUser) await auth_service.setPreviousUserData(previousUser);
        else await auth_service.removePreviousUserData();
        await auth_service.setSessionId(sessionId);
        dispatch(fetchUserCustomUrlData(storedProfile));
      };
      try {
        // The account that signed in is kept, also when the reader acts as another student already.
        await auth_service.setPreviousUserData(previousUser ?? account);
        await auth_service.updateUserData(reply.body);
        await auth_service.setSessionId(null);
        dispatch(fetchUserCustomUrlData(reply.body));
        if (!(await play(true))) await restore();
      } catch (problem) {
        await restore();
        throw problem;
      }
    });
  };

  return {
    busy,
    start,
    chooser: {
      visible: chooserVisible,
      options: linked.data ?? [],
      onSelect: playAs,
      onClose: () => setChooserVisible(false),
    },
  };
}
