import { Refusal } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import type { QuizSession } from '@/core/records/quiz';
import { checkQuizEligibility } from '../api';
import { useListens } from '../useListens';
import { useQuizPlayer } from '../useQuizPlayer';

/** What the reader may do with the day's quiz. */
export function useQuizRights(quiz: QuizSession | null) {
  const { session, userId } = useQuizPlayer();
  const date = quiz?.date;

  const eligibility = useLoad(
    ['quiz eligibility', userId, date],
    async () => {
      const reply = await checkQuizEligibility({ userId, date });
      if (reply?.status !== 200) throw new Refusal();
      return reply.is_eligible === true;
    },
    { enabled: session !== undefined && date !== undefined, keepLast: true },
  );
  const listening = useListens(userId);

  return {
    isEligible: eligibility.data ?? false,
    toggleSwitch: listening.data ?? false,
    isVisitor: session?.user === null,
  };
}
