import { sessionExpiry } from '@/core/session/sessionExpiry';
import { sessionStore } from '@/core/session/sessionStore';
import { describeFailure } from './describeFailure';
import { Apis } from './endpoints';
import type { ApiEnvelope } from './records';

/** Turns the refresh token into a new access token and keeps it. Gives null when there is none to be had. */
export async function renewAccessToken(): Promise<string | null> {
  const refreshToken = await sessionStore.getRefreshToken();
  if (!refreshToken) {
    sessionExpiry.report();
    console.log('Refresh token not found');
    return null;
  }

  const reportExpiry = async () => {
    if ((await sessionStore.getRefreshToken()) === refreshToken) sessionExpiry.report();
  };
  try {
    const response = await fetch(Apis.UserRenewToken, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      credentials: 'include',
      body: `refreshToken=${encodeURIComponent(refreshToken)}`,
    });
    const { statusCode, body }: ApiEnvelope<string> = await response.json();
    if (statusCode === 200 && body) return (await sessionStore.keepAccessToken(body, refreshToken)) ? body : null;
    if (statusCode === 401) await reportExpiry();
  } catch (problem) {
    console.warn('Refresh token error:', describeFailure(problem));
    await reportExpiry();
  }
  return null;
}
