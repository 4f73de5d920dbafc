import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { getActiveRolePartAsIndividual } from './api';

/** Whether to invite somebody to join with a school: not those who belong to one, nor before that is known. */
export function useInvitation(reader: UserDetails | null | undefined) {
  const userId = reader?.userId ?? '';
  const belongs = useLoad(['other roles', userId], () => getActiveRolePartAsIndividual(userId), {
    enabled: userId !== '',
  });
  if (reader === null) return true;
  return belongs.data === false && reader?.type !== 'INSTITUTE';
}
