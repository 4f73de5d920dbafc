import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, type UserDetails } from '@/core/session';
import { getUserDataByCustomUrl } from '@/core/session/profiles';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { setInitializeUserFilter } from './api';
import { startingCandidate } from './rules';

/**
 * Signs an individual in and opens the tabs; an account of students only starts as one of them.
 * With `newsFilterId` the news are prepared too.
 */
export async function enterAsIndividual(
  user: UserDetails,
  refreshToken: string,
  newsFilterId?: string | number | null,
) {
  await auth_service.setSessionData(user, refreshToken);
  if (newsFilterId !== undefined) setInitializeUserFilter({ emailId: newsFilterId });
  const profile = (await getUserDataByCustomUrl({ type: user.type, customUrl: user.customUrl }))?.body;
  const candidate = startingCandidate(profile);
  if (profile && candidate) {
    await auth_service.setPreviousUserData(profile);
    await auth_service.updateUserData(candidate);
  }
  store.dispatch(fetchUserCustomUrlData(profile));
  resetTo('HomeBase');
}
