import { auth_service } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import { store } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { fetchData } from '../fetchData';
import { readQuizUserId } from '../useQuizPlayer';

/** Loads the running quiz anew. The stored one stays when that fails, or when another has begun meanwhile. */
export async function reloadQuiz(date: number) {
  const isStillActing = rememberActor();
  const sessionId = await auth_service.getSessionId();
  if (!sessionId) return;
  const quiz = await fetchData(await readQuizUserId(), date, 0, 30, sessionId);
  const isRunning = (await auth_service.getSessionId()) === sessionId;
  if (isRunning && isStillActing()) store.dispatch(quizSessionFetched(quiz));
}
