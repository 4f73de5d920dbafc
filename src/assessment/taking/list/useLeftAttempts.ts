import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { handInLeft } from '../handIn';
import { keptAttempts } from '../keptAttempts';
import type { Attempt } from '../rules';

/** Attempts that were neither handed in nor given up. Those whose time is over are sent at each visit. */
export function useLeftAttempts(userId: string | undefined) {
  const navigation = useNavigation();
  const [left, setLeft] = useState<Attempt[]>([]);

  const sendEnded = useCallback(async () => {
    if (!userId) return;
    setLeft(await keptAttempts.all(userId));
    setLeft(await handInLeft(userId));
  }, [userId]);

  useFocusEffect(
    useCallback(() => {
      sendEnded();
    }, [sendEnded]),
  );

  return {
    left,
    sendEnded,
    goOn: ({ assignmentId, assignmentTime, assignmentSubmitId }: Attempt) =>
      navigation.navigate('StudentAttemptAssessment', { assignmentId, assignmentTime, assignmentSubmitId }),
  };
}
