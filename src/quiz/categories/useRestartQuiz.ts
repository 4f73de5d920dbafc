import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/refusal';
import { auth_service } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import { useAppDispatch } from '@/core/store';
import { quizSessionFetched, resetFetchData } from '@/core/store/quizNews';
import { postCategoryFilter } from '../api';
import { fetchTodaysQuiz } from '../fetchTodaysQuiz';
import { quizCategoriesKey } from './useCategoryChoice';

/** Saves a choice of categories; the day's quiz, which was drawn from others, then starts anew. */
export function useRestartQuiz() {
  const dispatch = useAppDispatch();

  return async (userId: string, categoryList: string[]) => {
    const isStillActing = rememberActor();
    await postCategoryFilter({ userId, categoryList });
    if (!isStillActing()) return;
    queryClient.invalidateQueries({ queryKey: quizCategoriesKey });
    await auth_service.removeSessionId();
    const quiz = await fetchTodaysQuiz(userId);
    if (!isStillActing()) return;
    dispatch(quiz ? quizSessionFetched(quiz) : resetFetchData());
    if (!quiz) throw new Refusal('Your categories are saved, but the quiz could not be loaded. Please try again.');
  };
}
