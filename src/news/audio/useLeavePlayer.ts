import { useNavigation } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { fetchTodaysQuiz } from '@/quiz/fetchTodaysQuiz';
import { showSnackbar } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { readListenerId } from './listener';

/** The way back: to the daily quiz, loaded anew, when the player was opened from there. */
export function useLeavePlayer({ data, backNew, switchNew }: Partial<NonNullable<RouteParams['newsAudioList']>>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { busy, run } = useTask(() =>
    showSnackbar('The quiz could not be loaded. Please try again.', { isFailure: true }),
  );

  const returnToQuiz = async () => {
    const userId = await dispatch(readListenerId());
    const quiz = await fetchTodaysQuiz(userId);
    if (!quiz) throw new Error('No quiz');
    dispatch(quizSessionFetched(quiz));
    const quizNews = {
      screen: 'QuizNews',
      params: { newsItemId: '', switchNew },
      pop: true,
    } as const;
    navigation.navigate('HomeBase', { screen: 'NewsNavigation', params: quizNews }, { pop: true });
  };

  return {
    leaving: busy,
    leave: () => (!data || backNew ? navigation.goBack() : run(returnToQuiz)),
  };
}
