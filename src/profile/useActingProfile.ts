import { refreshProfile } from '@/core/session/acting';
import { useSession } from '@/core/session/useSession';
import { useAppSelector } from '@/core/store';
import { checkRole } from './endedRole';

/** Who acts, with the profile as the backend has it at each visit. Whoever may no longer act goes on as the own account. */
export function useActingProfile() {
  const profile = useAppSelector((state) => state.userCustomUrlData.data);

  const session = useSession(({ user }) => {
    checkRole();
    if (user) refreshProfile(user);
  });

  return { session, profile };
}
