import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getRecommendedAssignment } from '@/assessment/api';
import { handInLeft } from '@/assessment/taking/handIn';
import { endOf, hasEnded } from '@/assessment/taking/rules';
import { describeFailure } from '@/core/api/describeFailure';
import { userEnum } from '@/core/constants';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useMenuFlags } from '@/profile/useMenuFlags';

type Assessment = NonNullable<NonNullable<Awaited<ReturnType<typeof getRecommendedAssignment>>>['body']>;

/** Reads the session each time the tabs gain focus, and asks what assessment waits for a candidate. */
export function useTabsSession() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Asked for ahead: what comes late moves the Account tab's menu under the finger.
  useMenuFlags(useSession());
  const [signedIn, setSignedIn] = useState(false);
  const [reminder, setReminder] = useState<{ visible: boolean; assessment?: Assessment }>({ visible: false });

  const getRecommendedAssignmentData = useCallback(async (instituteId?: string, userId?: string) => {
    // One that was begun before the app was closed comes first: its time is running.
    const begun = userId ? (await handInLeft(userId)).find((attempt) => !hasEnded(attempt)) : undefined;
    const reply = begun ? undefined : await getRecommendedAssignment({ instituteId, userId });
    const recommended = reply?.message === 'Success!' ? reply.body : undefined;
    const assessment = begun ? { endDate: endOf(begun) } : recommended;
    // Nothing disturbs an attempt.
    if (navigationRef.getCurrentRoute()?.name === 'StudentAttemptAssessment') return;
    if (assessment && Object.keys(assessment).length > 0) setReminder({ visible: true, assessment });
  }, []);

  const userDatanew = useCallback(async () => {
    try {
      const user = await auth_service.getUserDetails();
      const authenticated = await auth_service.isAuthenticated();
      setSignedIn(authenticated);
      if (authenticated && user?.type === userEnum.CANDIDATE)
        getRecommendedAssignmentData(user.instituteId, user.userId);
    } catch (problem) {
      console.warn('Error in userDatanew:', describeFailure(problem));
    }
  }, [getRecommendedAssignmentData]);

  useFocusEffect(
    useCallback(() => {
      userDatanew();
    }, [userDatanew]),
  );

  const handleRemindLater = () => setReminder(({ assessment }) => ({ visible: false, assessment }));
  const handleAttemptNow = () => {
    handleRemindLater();
    navigation.navigate('HomeBase', {
      screen: 'Account',
      params: { screen: 'StudentAssessmentSummary', initial: false },
    });
  };

  // A late answer must not cover a screen above the tabs, as a running quiz.
  const reminderVisible = isFocused && reminder.visible;

  return { signedIn, reminderVisible, assessment: reminder.assessment, handleRemindLater, handleAttemptNow };
}
