import { useLoad } from '@/core/api/useLoad';
import { getCandidateStatus } from './profiles';

/** "INACTIVE" for a student who has left the school; without an id nobody is asked about. */
export const useCandidateStatus = (userId: string | undefined) =>
  useLoad(['candidate status', userId], () => getCandidateStatus({ userId }), { enabled: Boolean(userId) });
