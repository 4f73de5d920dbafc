import type { Session } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import { getUserDataByCustomUrl } from '@/core/session/profiles';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { readProfile } from '@/core/store/records';
import { checkAdminStatus } from './api';
import { isSwitchedOff } from './switch/rules';

/** Who acts, with the profile as the backend has it at each visit. `onSwitchedOff`: the profile may no longer act. */
export function useActingProfile(onSwitchedOff: () => void) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.userCustomUrlData.data);

  const checkAdmin = async ({ user }: Session) => {
    if (!user?.adminId) return;
    const isStillActing = rememberActor();
    const reply = await checkAdminStatus({ instituteId: user.instituteId, userId: user.adminId });
    const status = reply?.status === '200 OK' ? reply.body?.status : undefined;
    if (status && status !== 'ENABLE' && isStillActing()) onSwitchedOff();
  };

  const refreshProfile = async ({ user }: Session) => {
    if (!user) return;
    const isStillActing = rememberActor();
    const reply = await getUserDataByCustomUrl({ type: user.type, customUrl: user.customUrl });
    const found = reply?.status === '200 OK' ? readProfile(reply.body) : null;
    if (!found || !isStillActing()) return;
    dispatch(fetchUserCustomUrlData(found));
    if (isSwitchedOff(found)) onSwitchedOff();
  };

  const session = useSession((visitor) => {
    checkAdmin(visitor);
    refreshProfile(visitor);
  });

  return { session, profile, checkAdmin: () => void (session && checkAdmin(session)) };
}
