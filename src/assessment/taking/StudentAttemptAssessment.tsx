import { useNavigation } from '@react-navigation/native';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { AttemptStart } from '@/core/navigation/routes';
import { useParams } from '@/core/navigation/useParams';
import { ClosedAttempt } from './ClosedAttempt';
import { openAttempt } from './openAttempt';
import { RunningAttempt } from './RunningAttempt';

const isComplete = (params: Partial<AttemptStart>): params is AttemptStart =>
  Boolean(params.assignmentId && params.assignmentSubmitId && params.assignmentTime);

/** The one attempt at an assessment. Its time starts with the questions, however long they take to come. */
export function StudentAttemptAssessment() {
  const navigation = useNavigation();
  const start = useParams('StudentAttemptAssessment');
  // Loaded once: nothing may change under the candidate's hands.
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['attempt', start.assignmentSubmitId],
    queryFn: isComplete(start) ? () => openAttempt(start) : skipToken,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });

  if (data) return <RunningAttempt opened={data} onEnd={navigation.goBack} />;
  return <ClosedAttempt loading={isFetching} onRetry={isComplete(start) ? () => void refetch() : undefined} />;
}
