import { client } from '@/core/api/client';
import { describeFailure } from '@/core/api/describeFailure';
import { Apis } from '@/core/api/endpoints';
import { queryClient } from '@/core/api/queryClient';
import { updateTopics } from '@/core/push/topics';
import { sessionStore } from './sessionStore';
import { forgetAccount, isAuthenticated, startSession } from './startSession';

export * from './readers';
export type { UserDetails } from './records';
export * from './storedSession';

/** Reads and writes the signed-in session. */
export const auth_service = {
  ...sessionStore,
  isAuthenticated,
  setSessionData: startSession,
  async clearData() {
    await sessionStore.clearData();
    queryClient.clear();
    // Not waited for: offline it can take long.
    updateTopics();
  },
  /** Leaves nothing of the session on this device. */
  async endSession() {
    await auth_service.clearData();
    await sessionStore.removeActiveAssessStatus();
    await sessionStore.removeAuthToken();
    await forgetAccount();
  },
  /** Tells the backend; removes nothing and does not wait for the answer. */
  async logout() {
    console.log('Call logout API');
    // Taken now: the caller removes the session while the request is being prepared.
    const accessToken = await sessionStore.getAccessToken().catch(() => null);
    client
      .post(Apis.UserLogout, undefined, {
        headers: { 'Content-Type': 'application/json', ...(accessToken && { Authorization: `Bearer ${accessToken}` }) },
        withCredentials: true,
      })
      .then(
        (response) => response && console.log('logout success'),
        (problem) => console.log(describeFailure(problem)),
      );
  },
};
