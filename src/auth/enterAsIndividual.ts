import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, type UserDetails } from '@/core/session';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { getUserDataByCustomUrl } from './api';
import { startingCandidate } from './rules';

/** Signs an individual in and opens the tabs; an account of students only starts as one of them. */
export async function enterAsIndividual(user: UserDetails, refreshToken: string) {
  await auth_service.setSessionData(user, refreshToken);
  const profile = (await getUserDataByCustomUrl({ type: user.type, customUrl: user.customUrl }))?.body;
  const candidate = startingCandidate(profile);
  if (profile && candidate) {
    await auth_service.setPreviousUserData(profile);
    await auth_service.updateUserData(candidate);
  }
  store.dispatch(fetchUserCustomUrlData(profile));
  resetTo('HomeBase');
}
