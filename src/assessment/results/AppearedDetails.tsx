import { useParams } from '@/core/navigation/useParams';
import { AnswerSheet } from './AnswerSheet';
import { facultyView } from './answerViews';
import { assignmentCompleteQuestionList } from './api';
import { candidateOf } from './candidateOf';

/** How one candidate answered, for the school. */
export function AppearedDetails() {
  const { data } = useParams('AppearedDetails');
  return (
    <AnswerSheet
      title={data?.code}
      attempt={data && { assignmentId: data.id, userId: data.userId }}
      candidate={data && candidateOf(data)}
      view={facultyView}
      load={assignmentCompleteQuestionList}
    />
  );
}
