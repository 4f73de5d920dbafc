import axios, { type AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { TIME_LIMIT } from '@/core/constants';
import { sessionStore } from '@/core/session/sessionStore';
import { readReply } from './decryptResponse';
import { withRecentChanges } from './recordChanges';
import { renewAccessToken } from './renewAccessToken';

type SentRequest = InternalAxiosRequestConfig & { session: number; askedAt: number; replayed?: boolean };

/** Sends the requests of every signed-in service: bearer token, decryption, and one renewal for all that are refused. */
export const client = axios.create({ timeout: TIME_LIMIT });

/** The renewals that run now, by session: a new user does not wait for that of the one before. */
const renewals = new Map<number, Promise<string | null>>();

client.interceptors.request.use(async (request) => {
  const session = sessionStore.getSessionNumber();
  const token = await sessionStore.getAccessToken();
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  return { ...request, session, askedAt: Date.now() };
});

client.interceptors.response.use((response) => {
  const { method, askedAt } = response.config as SentRequest;
  const reply = readReply(response.data);
  return { ...response, data: method === 'get' ? withRecentChanges(reply, askedAt) : reply };
}, recover);

async function recover(failure: AxiosError) {
  const { response } = failure;
  const request = failure.config as SentRequest | undefined;
  if (response) response.data = readReply(response.data);
  if (response?.status !== 401 || !request || request.replayed || !(await isSignedIn())) throw failure;
  // What one user asked for is never repeated in the name of the next.
  if (request.session !== sessionStore.getSessionNumber()) throw failure;

  // Refused with a token that has been renewed since: the new one may do.
  const stored = await sessionStore.getAccessToken();
  if (stored && request.headers.get('Authorization') !== `Bearer ${stored}`) return replay(request);

  const running = renewals.get(request.session);
  const renewal = running ?? renewAccessToken(request.session).finally(() => renewals.delete(request.session));
  renewals.set(request.session, renewal);
  if (await renewal) return replay(request);
  // No reply for the request that asked for the renewal, its own refusal for each that waited.
  if (!running) return null;
  throw failure;
}

/** A refusal of somebody who is not signed in, as a wrong password, is for the caller alone. */
async function isSignedIn() {
  return (await sessionStore.getRefreshToken()) !== null || (await sessionStore.getUserDetails()) !== null;
}

function replay(request: SentRequest) {
  return client.request({ ...request, replayed: true } as SentRequest);
}
