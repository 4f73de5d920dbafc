import { queryClient } from '@/core/api/queryClient';
import { resetTo, resetToLanding } from '@/core/navigation/navigationRef';
import { pause } from '@/core/pause';
import { sessionStore } from './sessionStore';
import { isKnownUser } from './storedSession';

/** Where the app starts: on the tabs for somebody who has signed in, else on the public page. */
export async function startScreen() {
  const user = await sessionStore.getUserDetails().catch(() => null);
  return isKnownUser(user) ? 'HomeBase' : 'Landing';
}

export const openStart = async () => resetTo(await startScreen());

/** Shows the public page after a session has ended. */
export async function openLanding() {
  await pause(500);
  // The screens that were still open may have asked for the former user's data once more.
  queryClient.clear();
  resetToLanding();
}
