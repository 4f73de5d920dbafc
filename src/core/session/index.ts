import { client } from '@/core/api/client';
import { describeFailure } from '@/core/api/describeFailure';
import { Apis } from '@/core/api/endpoints';
import { sessionStore } from './sessionStore';

export * from './identity';
export type { UserDetails } from './records';

/** Reads and writes the signed-in session. */
export const auth_service = {
  ...sessionStore,
  /** Tells the backend; removes nothing and does not wait for the answer. */
  async logout() {
    console.log('Call logout API');
    // Taken now: the caller removes the session while the request is being prepared.
    const accessToken = await sessionStore.getAccessToken();
    client
      .post(Apis.UserLogout, undefined, {
        headers: { 'Content-Type': 'application/json', ...(accessToken && { Authorization: `Bearer ${accessToken}` }) },
        withCredentials: true,
      })
      .then(
        () => console.log('logout success'),
        (problem) => console.log(describeFailure(problem)),
      );
  },
};
export { startSession } from './startSession';
