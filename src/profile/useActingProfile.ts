import type { Session } from '@/core/session';
import { refreshProfile, rememberActor } from '@/core/session/acting';
import { useSession } from '@/core/session/useSession';
import { useAppSelector } from '@/core/store';
import { checkAdminStatus } from './api';
import { isSwitchedOff } from './switch/rules';

/** Who acts, with the profile as the backend has it at each visit. `onSwitchedOff`: the profile may no longer act. */
export function useActingProfile(onSwitchedOff: () => void) {
  const profile = useAppSelector((state) => state.userCustomUrlData.data);

  const checkAdmin = async ({ user }: Session) => {
    if (!user?.adminId) return;
    const isStillActing = rememberActor();
    const reply = await checkAdminStatus({ instituteId: user.instituteId, userId: user.adminId });
    const status = reply?.status === '200 OK' ? reply.body?.status : undefined;
    if (status && status !== 'ENABLE' && isStillActing()) onSwitchedOff();
  };

  const checkProfile = async ({ user }: Session) => {
    const found = user && (await refreshProfile(user));
    if (found && isSwitchedOff(found)) onSwitchedOff();
  };

  const session = useSession((visitor) => {
    checkAdmin(visitor);
    checkProfile(visitor);
  });

  return { session, profile, checkAdmin: () => void (session && checkAdmin(session)) };
}
