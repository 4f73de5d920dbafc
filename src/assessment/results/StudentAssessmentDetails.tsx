import { useParams } from '@/core/navigation/useParams';
import { AnswerSheet } from './AnswerSheet';
import { reviewView } from './answerViews';
import { assignmentCompleteQuestionList } from './api';
import { candidateOf, ownCandidateOf } from './candidateOf';

/** A finished attempt, for the candidate, or for the school that looks at it. */
export function StudentAssessmentDetails() {
  const { assignmentData: result, userData: viewer } = useParams('StudentAssessmentDetails');
  if (!result || !viewer) return <AnswerSheet view={reviewView} load={assignmentCompleteQuestionList} />;

  const isOwn = viewer.type === 'CANDIDATE';
  return (
    <AnswerSheet
      title={result.code}
      attempt={{ assignmentId: result.id, userId: isOwn ? viewer.userId : result.userId }}
      candidate={isOwn ? ownCandidateOf(result, viewer) : candidateOf(result)}
      view={reviewView}
      load={assignmentCompleteQuestionList}
    />
  );
}
