import { useNavigation } from '@react-navigation/native';
import { skipToken, useQuery } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { AttemptStart } from '@/core/navigation/routes';
import { useParams } from '@/core/navigation/useParams';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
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
  return (
    <ScreenWithPadding>
      <ProfileHeader title="Assessment" goBack={navigation.goBack} />
      {isFetching && (
        <ActivityIndicator size="large" color={colors.OldPink} accessibilityLabel="Loading" style={styles.loading} />
      )}
      {!isFetching && isComplete(start) && (
        <Notice
          text="The questions could not be loaded. Your time has not started yet."
          onRetry={() => void refetch()}
        />
      )}
      {!isComplete(start) && <Notice text="Please choose an assessment from your list." />}
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  loading: { marginVertical: moderateScale(80) },
});
