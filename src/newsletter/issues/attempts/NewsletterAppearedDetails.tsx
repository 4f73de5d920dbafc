/*
 * Turns the route's `data` into what the shared answer sheet needs: the attempt's ids, the
 * candidate, and the function that loads the answers. Without `data`, both `attempt` and
 * `candidate` go in as undefined.
 */
import { AnswerSheet } from '@/assessment/results/AnswerSheet';
import { newsletterView } from '@/assessment/results/answerViews';
import { candidateOf } from '@/assessment/results/candidateOf';
import { useParams } from '@/core/navigation/useParams';
import { getNewsletterAppearedDetails } from '../api';

/** How one candidate answered the questions of an issue. */
export function NewsletterAppearedDetails() {
  const { data, date } = useParams('NewsletterAppearedDetails');
  return (
    <AnswerSheet
      title={date}
      attempt={data && { entityId: data.id, userId: data.userId }}
      candidate={data && candidateOf(data)}
      view={newsletterView}
      load={getNewsletterAppearedDetails}
    />
  );
}
