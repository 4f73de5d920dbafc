import { sessionExpiry } from '@/core/session/sessionExpiry';
import { sessionStore } from '@/core/session/sessionStore';
import { describeFailure } from './describeFailure';
import { Apis } from './endpoints';
import { plainCall } from './plainCall';
import type { ApiEnvelope } from './replies';

/** Turns the session's refresh token into a new access token and keeps it. Gives null when there is none to be had. */
export async function renewAccessToken(session: number): Promise<string | null> {
  // A session that has ended meanwhile cannot expire, and must not take the next one with it.
  const reportExpiry = () => {
    if (sessionStore.getSessionNumber() === session) sessionExpiry.report(session);
  };
  const refreshToken = await sessionStore.getRefreshToken();
  if (!refreshToken) {
    reportExpiry();
    console.log('Refresh token not found');
    return null;
  }

  try {
    const { reply } = await plainCall<ApiEnvelope<string>>(Apis.UserRenewToken, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      credentials: 'include',
      body: `refreshToken=${encodeURIComponent(refreshToken)}`,
    });
    const { statusCode, body } = reply ?? {};
    if (statusCode === 200 && body) return (await sessionStore.keepAccessToken(body, refreshToken)) ? body : null;
    if (statusCode === 401) reportExpiry();
  } catch (problem) {
    // A lost connection or a network's own sign-in page ends no session: the next refusal asks again.
    console.warn('Refresh token error:', describeFailure(problem));
  }
  return null;
}
