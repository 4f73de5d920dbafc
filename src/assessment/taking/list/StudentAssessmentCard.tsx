/*
 * Draws one entry of a candidate's list as an expandable card, with status, date and code in the
 * head and the scores in the body. The status comes from a hook that counts down, not straight
 * from the item, so dot, caption and buttons change by themselves. A live card hands its item up
 * through `attempt`, while a completed one navigates to its answers itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import type { UserDetails } from '@/core/session';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, size } from '@/core/theme';
import { RoundedButton } from '@/ui/RoundedButton';
import { Cell } from '../../Cell';
import { ExpandableCard } from '../../ExpandableCard';
import { startOf } from '../../startOf';
import { useStatus } from '../../useStatus';
import type { Assessment } from '../records';
import { Scores } from './Scores';

type StudentAssessmentCardProps = {
  item: Assessment;
  /** Who looks at it. */
  userData: UserDetails;
  /** Asks for the one attempt. */
  attempt: (assessment: Assessment) => void;
};

/**
 * Statuses without an entry, LIVE among them, get the red that is the fallback where the dot is
 * drawn.
 */
const dots: Partial<Record<string, string>> = { SCHEDULE: colors.Highlight, COMPLETED: colors.lightGreen };

export function StudentAssessmentCard({ item, userData, attempt }: StudentAssessmentCardProps) {
  const navigation = useNavigation();
  // `status` can be ahead of `item.assignmentStatus`: a loaded SCHEDULE turns LIVE here once its
  // countdown has stood at its end for three seconds, and `hasTurned` is then true.
  const { status, countdown, hasTurned } = useStatus(item);
  const isCompleted = status === 'COMPLETED';
  const caption = status === 'SCHEDULE' ? 'Starts in' : 'Ends in';
  // Nobody can have attempted what has only just begun.
  const submitStatus = hasTurned && status === 'LIVE' ? undefined : item.assignmentSubmitStatus;

  // The gate answers a truthy submit status with "Already attempted.", so the copy passed to
  // `attempt` carries `submitStatus` instead of the item's own value.
  return (
    <ExpandableCard
      label={`assessment ${item.code ?? ''}`}
      head={
        <>
          <Cell label="Status">
            <View style={styles.status}>
              <View style={[styles.dot, { backgroundColor: dots[status] ?? colors.red }]} />
              <Text style={styles.value}>{isCompleted ? 'Completed' : `${caption}\n${countdown}`}</Text>
            </View>
          </Cell>
          <Cell label="Date" value={paddedDate(startOf(item))} />
          <Cell label="ID" value={item.code ?? '-'} />
        </>
      }
      end={
        status === 'LIVE' && (
          <RoundedButton
            label="Attempt"
            onPress={() => attempt({ ...item, assignmentSubmitStatus: submitStatus })}
            style={styles.attempt}
          />
        )
      }
    >
      <Scores
        item={item}
        onView={
          isCompleted
            ? () => navigation.navigate('StudentAssessmentDetails', { assignmentData: item, userData })
            : undefined
        }
      />
    </ExpandableCard>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', gap: 6 },
  dot: { borderRadius: 5, height: 10, marginTop: 4, width: 10 },
  value: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.description },
  attempt: { alignSelf: 'center', flexGrow: 0 },
});
