import { resetTo } from '@/core/navigation/navigationRef';
import { isKnownUser } from './identity';
import { sessionStore } from './sessionStore';

/** Where the app starts: on the tabs for somebody who has signed in, else on the public page. */
export async function startScreen() {
  const user = await sessionStore.getUserDetails().catch(() => null);
  return isKnownUser(user) ? 'HomeBase' : 'Landing';
}

export const openStart = async () => resetTo(await startScreen());
