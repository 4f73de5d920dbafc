import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Session } from '@/core/session';
import { leaveFor } from '@/ui/leaving/unsavedWork';
import { getRecommendedAssignment } from './api';
import { handInLeft } from './taking/handIn';
import { endOf, hasEnded } from './taking/rules';

type Reminder = { endDate?: string | number };

/** Finds out which assessment waits for a student, for `ActiveAssessmentModal`. */
export function useReminder() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [visible, setVisible] = useState(false);
  const [assignmentData, setAssignmentData] = useState<Reminder>();

  const onRemindLater = () => setVisible(false);

  return {
    async check({ user, signedIn }: Session) {
      if (!signedIn || user?.type !== 'CANDIDATE') return;
      const { instituteId, userId } = user;
      // One that was begun before the app was closed comes first: its time is running.
      const begun = userId ? (await handInLeft(userId)).find((attempt) => !hasEnded(attempt)) : undefined;
      const reply = begun ? undefined : await getRecommendedAssignment({ instituteId, userId });
      const recommended = reply?.message === 'Success!' ? reply.body : undefined;
      const found: Reminder | null | undefined = begun ? { endDate: endOf(begun) } : recommended;
      // Nothing disturbs an attempt.
      if (navigationRef.getCurrentRoute()?.name === 'StudentAttemptAssessment') return;
      if (!found || Object.keys(found).length === 0) return;
      setAssignmentData(found);
      setVisible(true);
    },
    reminder: {
      // A late answer must not cover a screen above the tabs, as a running quiz.
      visible: isFocused && visible,
      assignmentData,
      onRemindLater,
      onAttemptNow() {
        onRemindLater();
        leaveFor(() =>
          navigation.navigate('HomeBase', {
            screen: 'Account',
            params: { screen: 'StudentAssessmentSummary', initial: false },
          }),
        );
      },
    },
  };
}
