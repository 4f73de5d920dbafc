import AsyncStorage from '@react-native-async-storage/async-storage';
import { client } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { renewAccessToken } from '@/core/api/renewAccessToken';
import { sessionStore } from '@/core/session/sessionStore';
import { store } from '@/core/store';
import { dropRunningLoads } from '@/core/store/createLoader';
import { accountChanged, loadedDataDropped } from '@/core/store/resets';
import { closeAlert } from '@/ui/alert/showAlert';
import { hideSnackbar } from '@/ui/snackbar/showSnackbar';
import { createBackend } from '../../backend';
import type { Message } from '../../backend/codes';
import { accounts } from '../../backend/data/accounts';
import { countRequest, settled } from './actions';

export type AccountName = keyof typeof accounts;
export type Backend = Awaited<ReturnType<typeof connectBackend>>;

/** What the app asked for in vain, since the stand-in backend does not know it. */
let missing: string[] = [];

afterEach(() => {
  jest.useRealTimers();
  const found = missing;
  missing = [];
  // Such a test would prove how the app takes a refusal, not what it was written for.
  expect(found).toEqual([]);
});

// What is loaded is kept for some minutes, and its clock would hold up the end of a run.
afterAll(() => queryClient.clear());

async function startAnew(account?: AccountName) {
  dropRunningLoads();
  queryClient.clear();
  store.dispatch(accountChanged());
  store.dispatch(loadedDataDropped());
  closeAlert();
  hideSnackbar();
  await sessionStore.clearData();
  await sessionStore.removeAuthToken();
  await AsyncStorage.clear();
  if (!account) return;
  const { user, refreshToken } = accounts[account];
  await sessionStore.setSessionData(JSON.parse(JSON.stringify(user)), refreshToken);
  await renewAccessToken(sessionStore.getSessionNumber());
}

// A browser and a phone give a form its header by themselves; axios has to be told for Node's.
client.interceptors.request.use((request) => {
  if (request.data instanceof FormData) request.headers.setContentType('multipart/form-data');
  return request;
});

/**
 * Sends every request of a test into a new stand-in backend, in the same process.
 * The app starts with nothing stored, and as `account`, where one is named.
 */
export async function connectBackend(account?: AccountName) {
  // What the test before has left under way is not for this backend.
  await settled();
  const messages: Message[] = [];
  const backend = createBackend({ onMessage: (message) => messages.push(message) });
  const holds: { path: string; released: Promise<void> }[] = [];
  let connected = true;

  client.defaults.adapter = 'fetch';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...sent) => {
    if (!connected) throw new TypeError('Network request failed');
    const request = new Request(...sent);
    const { pathname } = new URL(request.url);
    const [handlers] = backend.app.router.match(request.method, pathname);
    // What answers to every method only stands before the addresses.
    if (handlers.every(([[, { method }]]) => method === 'ALL')) missing.push(`${request.method} ${pathname}`);

    const hold = holds.find(({ path }) => pathname.startsWith(path));
    if (hold) holds.splice(holds.indexOf(hold), 1);
    const aborted = new Promise<never>((_, reject) => {
      request.signal.addEventListener('abort', () => reject(request.signal.reason));
    });
    const answer = countRequest(async () => backend.app.fetch(request));
    const response = await Promise.race([answer, aborted]);
    await Promise.race([hold?.released, aborted]);
    return response;
  });

  await startAnew(account);
  backend.requests.length = 0;

  return {
    ...backend,
    /** What went out by e-mail and SMS: one-time codes and new passwords. */
    messages,
    /** Keeps back the answer to the next request to `path`, until the function that it gives is called. */
    hold(path: string) {
      // Refuses a misspelt path.
      backend.requestsTo(path);
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      const hold = { path, released };
      holds.push(hold);
      return async () => {
        if (holds.includes(hold)) throw new Error(`Nothing has been sent to ${path}`);
        release();
        await settled();
      };
    },
    /** From now on no request reaches the backend. */
    disconnect() {
      connected = false;
    },
  };
}
