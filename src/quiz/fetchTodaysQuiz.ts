import { auth_service } from '@/core/session';
import { fetchData } from './fetchData';

/** Goes on with the quiz session that was begun on this device, if any. */
export const fetchTodaysQuiz = async (userId: string | undefined) =>
  fetchData(userId, Date.now(), 0, 30, (await auth_service.getSessionId()) || null);
