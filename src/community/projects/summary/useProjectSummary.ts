import { useLoad } from '@/core/api/useLoad';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { Project } from '@/core/records/projects';
import { readerId, type Session } from '@/core/session';
import { projectStarter, summaryInstituteId } from '@/core/session/communityIds';
import { getBandroSummary, getProjectPermission } from '../api';

const idOf = ({ id }: Project) => id;

/** The projects of somebody's institute, and whether they may start another. */
export function useProjectSummary(session: Session | undefined) {
  const requestingUserId = readerId(session?.user ?? null);
  const request = { requestingUserId, instituteId: session && summaryInstituteId(session) };
  const starter = session && projectStarter(session);

  const list = usePagedLoad(['project summary', request], (page) => getBandroSummary({ ...request, page }), idOf, {
    enabled: requestingUserId !== undefined,
  });
  const permission = useLoad(
    ['may start projects', starter],
    async () => starter !== undefined && getProjectPermission(starter),
    { enabled: starter !== undefined },
  );

  return { requestingUserId, list, mayAdd: permission.data === true };
}
