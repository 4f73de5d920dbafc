/*
 * Shows the attempts at an issue in a table with the untimed columns. `useAttempts` supplies rows,
 * direction and sort callback, so the table keeps no order of its own here and follows what the
 * hook returns.
 */
import { CandidateResults } from '@/assessment/results/appeared/CandidateResults';
import { untimedColumns } from '@/assessment/results/appeared/columns';
import { DataTable } from '@/assessment/results/appeared/DataTable';
import { useParams } from '@/core/navigation/useParams';
import { useAttempts } from './useAttempts';

/** Who answered the questions of an issue, as a table. */
export function QnaAppeared() {
  const params = useParams('QnaAppeared');
  const attempts = useAttempts(params);
  return (
    <CandidateResults name={params.date} appeared={attempts}>
      {(rows) => (
        <DataTable data={rows} columns={untimedColumns} direction={attempts.direction} onSort={attempts.sort} />
      )}
    </CandidateResults>
  );
}
