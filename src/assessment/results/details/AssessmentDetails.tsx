/*
 * Loads one assessment by the id in the route's params and shows it as cards under a header with
 * its code. The loaded detail goes down to DetailCards, and two callbacks come back up: one opens
 * the form that changes the assessment, the other puts a question into state, which opens its
 * explanation over the screen. A failed load adds a notice whose retry asks again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getAssignmentDetails } from '../api';
import { ImageModal } from '../explanation/ImageModal';
import type { Explanation } from '../records';
import { DetailCards } from './DetailCards';

/** An assessment for its author and the school. It can be changed until it begins. */
export function AssessmentDetails() {
  const navigation = useNavigation();
  const { assignmentId, code = '', isFromNewsletter = false } = useParams('AssessmentDetails');
  const user = useSession()?.user;
  const [explained, setExplained] = useState<Explanation>();
  // The user's id is in the key as it is in the request, so another account makes another key.
  // Nothing is asked without both an assignment id and a user.
  const {
    data: detail,
    failed,
    reload,
  } = useLoad(['assessment', assignmentId, user?.userId], () => getAssignmentDetails(assignmentId, user?.userId), {
    enabled: assignmentId !== undefined && Boolean(user),
  });

  // For the detail only null counts as no record. One that is still undefined passes, so loading
  // shows Waiting and not the empty notice.
  const isKnown = assignmentId !== undefined && user !== null && detail !== null;
  // The status and the viewer both decide: a candidate or an individual gets no Edit even while
  // the status is SCHEDULE.
  const canEdit = detail?.assignmentStatus === 'SCHEDULE' && user?.type !== 'CANDIDATE' && user?.type !== 'INDIVIDUAL';
  const edit = () =>
    navigation.navigate(isFromNewsletter ? 'CreateNewsAssessment' : 'CreateAssessment', {
      assessmentId: assignmentId,
      formSubmitType: 'SCHEDULE',
      facultyId: detail?.facultyId ?? null,
    });

  return (
    <ScreenWithPadding>
      <ProfileHeader title={code} goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {failed && <Notice text="The assessment could not be loaded." onRetry={reload} />}
        {detail && (
          <DetailCards
            detail={detail}
            fromNews={isFromNewsletter}
            onEdit={canEdit ? edit : undefined}
            onViewAnswer={setExplained}
          />
        )}
        {!isKnown && <Notice text="There are no records to display" />}
        {isKnown && !detail && !failed && <Waiting />}
      </ScrollView>
      <ImageModal explanation={explained} onClose={() => setExplained(undefined)} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(12) },
});
