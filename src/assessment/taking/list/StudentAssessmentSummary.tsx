/*
 * Lists a candidate's assessments below the attempts left on the device, and decides where a press
 * on "Attempt" leads. An attempt already begun here is continued, while anything else goes through
 * the gate, whose messages and question `GateDialogs` shows. The subject chosen in the filters
 * feeds back into the loading of the list.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import type { Assessment } from '../records';
import { Filters } from './Filters';
import { GateDialogs } from './GateDialogs';
import { LeftAttempt } from './LeftAttempt';
import { StudentAssessmentCard } from './StudentAssessmentCard';
import { useAssessments } from './useAssessments';
import { useGate } from './useGate';
import { useLeftAttempts } from './useLeftAttempts';

/** A candidate's assessments, and the gate to the attempt. */
export function StudentAssessmentSummary() {
  const navigation = useNavigation();
  const session = useSession();
  // Null without a signed-in session: the list is then not loaded, no attempts are left over, and
  // the gate ignores presses.
  const user = session?.signedIn ? session.user : null;
  const { list, subjects, subjectId, setSubjectId } = useAssessments(user);
  const { left, send, goOn } = useLeftAttempts(user?.userId);
  const gate = useGate(user);

  // The filters stay while another subject's assessments are on their way.
  const shown = list.outdated ? undefined : list.data;

  const attempt = (assessment: Assessment) => {
    // Initiating a begun attempt again would be refused, so it skips the gate. `left` holds no
    // refused or missed attempts, so an assessment with one of those still goes to the gate.
    const begun = left.find(({ assignmentId }) => assignmentId === assessment.id);
    if (begun) goOn(begun);
    else gate.attempt(assessment);
  };

  // While another subject loads, `list.data` keeps the filters in place and `shown` is undefined,
  // so the waiting sign replaces the old cards. A reload of the same list leaves its cards
  // standing.
  return (
    <ScreenWithPadding>
      <ProfileHeader title="Assessment" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {left.map((begun) => (
          <LeftAttempt
            key={begun.assignmentSubmitId}
            attempt={begun}
            onContinue={() => goOn(begun)}
            onSend={() => send(begun)}
          />
        ))}
        {!!list.data?.length && <Filters subjects={subjects} subjectId={subjectId} onSubject={setSubjectId} />}
        {list.loading && !shown && <Waiting />}
        {list.failed && <Notice text="Your assessments could not be loaded." onRetry={() => void list.reload()} />}
        {!list.loading && shown?.length === 0 && <Notice text="There are no records to display" />}
        {user &&
          shown?.map((assessment) => (
            <StudentAssessmentCard key={assessment.id} item={assessment} userData={user} attempt={attempt} />
          ))}
      </ScrollView>
      <GateDialogs gate={gate} />
      <PromotionScreen screenName="ASSESSEMENT" userId={user?.userId} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(16) },
});
