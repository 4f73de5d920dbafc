import { useNavigation } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { reloadQuiz } from '@/quiz/reloadQuiz';
import { readListenerId } from './listener';

/** The way back: to the articles of the daily quiz, when the player was opened from there. */
export function useLeavePlayer({ data, backNew, switchNew }: Partial<NonNullable<RouteParams['newsAudioList']>>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  return () => {
    if (!data || backNew) return navigation.goBack();
    const quizNews = { screen: 'QuizNews', params: { newsItemId: '', switchNew }, pop: true } as const;
    navigation.navigate('HomeBase', { screen: 'NewsNavigation', params: quizNews }, { pop: true });
    // Nobody waits for it: without a connection there would be no way out of the player.
    reloadQuiz(() => dispatch(readListenerId()));
  };
}
