import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { resultsInstituteId } from '@/core/session/assessmentIds';
import { useSession } from '@/core/session/useSession';
import { RoundAction } from '@/ui/RoundAction';
import { getAssignmentWiseStudentList } from '../api';
import { CandidateResults } from './CandidateResults';
import { columns } from './columns';
import { DataTable } from './DataTable';
import { useAppeared } from './useAppeared';

/** Who took part in an assessment, and with what result. Answers can be seen once it is over. */
export function Appeared() {
  const navigation = useNavigation();
  const { item } = useParams('Appeared');
  const session = useSession();
  const instituteId = session && resultsInstituteId(session);
  const appeared = useAppeared({
    event: item && (!session || instituteId) ? { assignmentId: item.id, instituteId } : undefined,
    ready: session !== undefined,
    classes: item?.studentClass,
    load: getAssignmentWiseStudentList,
  });

  return (
    <CandidateResults name={item?.code} appeared={appeared}>
      {(rows) => (
        <DataTable
          data={rows}
          columns={columns}
          direction={appeared.direction}
          onSort={appeared.sort}
          viewOf={(row) => (
            <RoundAction
              glyph="View"
              label={`View ${row.username ?? ''}`}
              disabled={row.assignmentStatus !== 'COMPLETED'}
              onPress={() => navigation.navigate('AppearedDetails', { data: row })}
            />
          )}
        />
      )}
    </CandidateResults>
  );
}
