import { useLoad } from '@/core/api/useLoad';
import { getForumPermission } from './posting';

/** Whether somebody may open forums, and approve what others post. */
export const useForumPermission = (member: Parameters<typeof getForumPermission>[0] | undefined) =>
  useLoad(['forum permission', member], async () => member !== undefined && getForumPermission(member), {
    enabled: member !== undefined,
  });
