import { navigationRef, resetTo } from '@/core/navigation/navigationRef';
import { readProfile } from '@/core/records/profiles';
import { auth_service, type UserDetails } from '@/core/session';
import { actAs } from '@/core/session/acting';
import { getUserDataByCustomUrl } from '@/core/session/profiles';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { setInitializeUserFilter } from './api';
import { startingCandidate } from './rules';

/** What a reply brought; an account that is not verified yet has to wait with it for its code. */
export type NewSession = {
  user: UserDetails;
  refreshToken: string;
  /** Signs an individual into the web store. */
  authToken?: string;
};

/**
 * Signs an individual in and opens the tabs; an account of students only starts as one of them.
 * With `newsFilterId` the news are prepared too. Who has gone on to another screen meanwhile stays there.
 */
export async function enterAsIndividual(
  { user, refreshToken, authToken }: NewSession,
  newsFilterId?: string | number | null,
) {
  const place = navigationRef.getCurrentRoute()?.key;
  await auth_service.setSessionData(user, refreshToken);
  const session = auth_service.getSessionNumber();
  // After the session that it belongs to, whose start clears those of others.
  if (authToken) await auth_service.setAuthToken(authToken);
  if (newsFilterId !== undefined) setInitializeUserFilter({ emailId: newsFilterId });
  const profile = readProfile((await getUserDataByCustomUrl({ type: user.type, customUrl: user.customUrl }))?.body);
  if (session !== auth_service.getSessionNumber()) return;
  const candidate = startingCandidate(profile);
  if (profile && candidate) await actAs(candidate, profile);
  store.dispatch(fetchUserCustomUrlData(profile));
  if (navigationRef.getCurrentRoute()?.key === place) resetTo('HomeBase');
}
