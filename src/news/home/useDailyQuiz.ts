import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import type { QuizSession } from '@/core/records/quiz';
import { auth_service, getuserId, quizUserId, type UserDetails } from '@/core/session';
import { actAs, rememberActor } from '@/core/session/acting';
import { getStudentDataByCustomUrl } from '@/core/session/profiles';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { getUniqueId } from '@/device/deviceInfo';
import { getCustomizeQuizEligibility, getSubscribedInstitudeList } from '@/quiz/api';
import { fetchData } from '@/quiz/fetchData';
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
  const { busy, run } = useTask(() => showAlert('', NOT_LOADED), { quietOnceLeft: true });

  const mobile = reader?.type === 'INDIVIDUAL' ? reader.mobile : undefined;
  const linked = useLoad(['linked institutes', mobile], () => getSubscribedInstitudeList({ mobile }), {
    // A sign-out drops the profile while this screen is still there.
    enabled: mobile !== undefined && Boolean(storedProfile),
  });

  const open = (quiz: QuizSession, changeUser: boolean) => {
    dispatch(quizSessionFetched(quiz));
    navigation.navigate('QuizNews', { newsItemId: '', switchNew: false, changeUser });
  };

  // Each look-up gives what follows; whoever has left the news meanwhile stays where they are, and who they are.
  const lookUp = (task: () => Promise<() => void | Promise<void>>) => {
    const isStillActing = rememberActor();
    return run(task, (goOn) => (isStillActing() ? goOn() : undefined));
  };

  const start = () =>
    lookUp(async () => {
      if (signedIn) {
        const hasToChoose = await getCustomizeQuizEligibility({ userId: quizUserId(profile) });
        if (hasToChoose) return () => navigation.navigate('QuizCategory', { switchNew: false });
      }
      const students = linked.data ?? (mobile ? (await linked.reload()).data : null);
      if (profile?.type === 'INDIVIDUAL' && students && students.length > 1) return () => setChooserVisible(true);
      const quiz = await fetchTodaysQuiz((await getuserId()) || (await getUniqueId()));
      if (!quiz) throw new Refusal();
      return () => open(quiz, false);
    });

  /** The reader plays as a student until the quiz gives the account back. Without a quiz nothing changes. */
  const playAs = ({ customUrl }: LinkedInstituteProfile) => {
    setChooserVisible(false);
    return lookUp(async () => {
      const student = (await getStudentDataByCustomUrl(customUrl))?.body;
      const quiz = student && (await fetchData(student.userId || (await getUniqueId()), Date.now(), 0, 30, null));
      if (!quiz) throw new Refusal();
      return async () => {
        await actAs(student);
        await auth_service.setSessionId(quiz.session_id);
        open(quiz, true);
      };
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
