import { setInitializeUserFilter } from '@/auth/api';
import { newsFilterId } from '@/auth/rules';
import { auth_service } from '@/core/session';
import { openLanding } from '@/core/session/openStart';
import { store } from '@/core/store';
import { featuredData, fetchRecomendedData, latestdData, recentData } from '@/news/loaders';

/** Signs out on this device, whether or not the backend hears of it, and shows the public page. */
export async function signOut() {
  const user = await auth_service.getUserDetails();
  if (user) setInitializeUserFilter({ emailId: newsFilterId(user.email, user.mobile ?? '') });
  await auth_service.logout();
  await auth_service.endSession();
  for (const load of [fetchRecomendedData, featuredData, latestdData, recentData]) store.dispatch(load(null));
  await openLanding();
}
