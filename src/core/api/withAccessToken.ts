import { sessionStore } from '@/core/session/sessionStore';
import { settings } from '@/core/settings';
import { renewAccessToken } from './renewAccessToken';

const bearer = (token: string | null) => ({ Authorization: `Bearer ${token}` });

const isOwnBackend = (address: string) =>
  [settings.API_AUTH_URL, settings.API_URL].some((base) => address.startsWith(`${base}/`));

/**
 * For what does not go through the client, as a download. After a failure the token is renewed: it may have expired.
 * No other host than the app's own backends ever gets it.
 */
export async function withAccessToken<Result>(
  address: string,
  send: (headers?: Record<string, string>) => Promise<Result>,
) {
  if (!isOwnBackend(address)) return send();
  const session = sessionStore.getSessionNumber();
  const token = await sessionStore.getAccessToken();
  try {
    return await send(bearer(token));
  } catch (problem) {
    const renewed = await renewAccessToken(session);
    if (!renewed) throw problem;
    return send(bearer(renewed));
  }
}
