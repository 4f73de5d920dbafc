import { describeFailure } from '@/core/api/describeFailure';
import { auth_service } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import { store } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { fetchData } from './fetchData';

/**
 * Loads the running quiz anew, behind what is on show. The stored one stays when that fails, or when another has begun
 * meanwhile.
 */
export async function reloadQuiz(readUserId: () => Promise<string>, date = Date.now()) {
  const isStillActing = rememberActor();
  try {
    const sessionId = await auth_service.getSessionId();
    if (!sessionId) return;
    const quiz = await fetchData(await readUserId(), date, 0, 30, sessionId);
    const isRunning = (await auth_service.getSessionId()) === sessionId;
    if (isRunning && isStillActing()) store.dispatch(quizSessionFetched(quiz));
  } catch (problem) {
    console.warn('Quiz not reloaded:', describeFailure(problem));
  }
}
