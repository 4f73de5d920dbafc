import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { Project } from '@/core/records/projects';
import type { Session } from '@/core/session';
import { projectInstituteId, viewerId } from '@/core/session/communityIds';
import { getBandroList } from '../api';

type ProjectListOptions = {
  session: Session | undefined;
  murmo: boolean;
  /** The slug of a community; all of them without. */
  community: string | undefined;
  topic: string;
  /** Every class without. */
  studentClass: string | undefined;
};

const idOf = ({ id }: Project) => id;

export function useProjectList({ session, murmo, community, topic, studentClass }: ProjectListOptions) {
  const request = {
    requestingUserId: session && viewerId(session),
    instituteId: session && projectInstituteId(session, murmo),
    studentClass,
    communityCategory: community || 'all',
    category: topic,
  };
  const list = usePagedLoad(['projects', request], (page) => getBandroList({ ...request, page }), idOf, {
    enabled: session !== undefined,
  });
  return { ...list, requestingUserId: request.requestingUserId };
}
