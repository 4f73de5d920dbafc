import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { handIn, handInLeft } from '../handIn';
import { keptAttempts } from '../keptAttempts';
import { type Attempt, isMissed } from '../rules';

/** Attempts that were neither handed in nor given up. Those whose time is over are sent at each visit. */
export function useLeftAttempts(userId: string | undefined) {
  const navigation = useNavigation();
  const [left, setLeft] = useState<Attempt[]>([]);

  const refresh = useCallback(async () => setLeft(userId ? await keptAttempts.all(userId) : []), [userId]);

  useFocusEffect(
    useCallback(() => {
      refresh();
      if (userId) handInLeft(userId).then(refresh);
    }, [userId, refresh]),
  );

  return {
    /** What the backend has refused, the candidate is told apart from these. */
    left: left.filter((attempt) => !attempt.refusal && !isMissed(attempt)),
    send: (attempt: Attempt) => handIn(attempt).then(refresh),
    goOn: ({ assignmentId, assignmentTime, assignmentSubmitId }: Attempt) =>
      navigation.navigate('StudentAttemptAssessment', { assignmentId, assignmentTime, assignmentSubmitId }),
  };
}
