import { describeFailure } from '@/core/api/describeFailure';
import { recommend } from '@/core/api/endpoints/address';
import { plainCall } from '@/core/api/plainCall';
import { readArticles } from '@/core/records/articles';
import type { QuizSession } from '@/core/records/quiz';
import { auth_service } from '@/core/session';
import { rememberActor } from '@/core/session/acting';

const dailyQuiz = recommend(
  '/users/userwise-quiz?userId={userId}&date={date}&page={page}&size={size}&sessionId={sessionId}',
);

/** The day's quiz, or null when none is to be had. Without a session id the quiz starts a new session, which is kept. */
export async function fetchData(
  userId: string | undefined,
  date: number,
  page: number,
  size: number,
  sessionId: string | null,
): Promise<QuizSession | null> {
  const isStillActing = rememberActor();
  try {
    const { reply } = await plainCall<QuizSession | null>(dailyQuiz({ userId, date, page, size, sessionId }));
    // Another profile's quiz must not take the place of its own.
    if (!isStillActing() || !Array.isArray(reply?.data)) return null;
    if (!sessionId) await auth_service.setSessionId(reply.session_id);
    return { ...reply, data: readArticles(reply.data) };
  } catch (problem) {
    console.warn('Daily quiz not loaded:', describeFailure(problem));
    return null;
  }
}
