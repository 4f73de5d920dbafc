/*
 * Shows the attempts at an issue as one card for each candidate. The route's parameters go to
 * `useAttempts`, and `CandidateResults` hands the rows back to the render function. The cards
 * share one direction and one sort callback, so a press on one of them concerns the whole list.
 */
import { CandidateResults } from '@/assessment/results/appeared/CandidateResults';
import { useParams } from '@/core/navigation/useParams';
import { AttemptCard } from './AttemptCard';
import { useAttempts } from './useAttempts';

/** Who answered the questions of an issue, and how well. */
export function NewsletterAppeared() {
  const params = useParams('NewsletterAppeared');
  const attempts = useAttempts(params);
  return (
    <CandidateResults name={params.date} appeared={attempts}>
      {(rows) =>
        rows.map((row) => (
          <AttemptCard
            key={row.assignmentSubmitId}
            row={row}
            date={params.date}
            direction={attempts.direction}
            onSort={attempts.sort}
          />
        ))
      }
    </CandidateResults>
  );
}
