import { secureStorage } from '@/device/secureStorage';
import { storage } from '@/device/storage';
import { createQueue } from './createQueue';
import type { UserDetails } from './records';

let sessionNumber = 0;
/** Nobody reads a session that is half written or half removed. */
const inTurn = createQueue();

/** Nothing where the text is damaged, which no later reading would mend. */
async function readRecord(key: string): Promise<UserDetails | null> {
  const text = await storage.getItem(key);
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

async function removeSession() {
  sessionNumber++;
  await storage.removeItem('userData');
  await secureStorage.removeItem('refreshToken');
  await secureStorage.removeItem('accessToken');
  await storage.removeItem('sessionId');
  await storage.removeItem('previousUserData');
}

/** The session as it is kept on the device. Storage failures reach the caller. */
export const sessionStore = {
  isAuthenticated: () =>
    inTurn(async () => {
      const refreshToken = await secureStorage.getItem('refreshToken');
      if (refreshToken) return (await storage.getItem('userData')) !== null;
      await removeSession();
      return false;
    }),
  setSessionData: (user: UserDetails, refreshToken: string) =>
    inTurn(async () => {
      // Nothing of whoever was signed in before may speak for this user, even if a write below fails.
      await removeSession();
      await secureStorage.removeItem('authToken');
      await storage.removeItem('activeAssessStatus');
      await storage.setItem('userData', JSON.stringify(user));
      await secureStorage.setItem('refreshToken', refreshToken);
    }),
  clearData: () => inTurn(removeSession),
  /** Tells one session from the next; it starts anew with the app. */
  getSessionNumber: () => sessionNumber,

  getUserDetails: () => readRecord('userData'),
  updateUserData: (user: UserDetails) => storage.setItem('userData', JSON.stringify(user)),

  getRefreshToken: () => secureStorage.getItem('refreshToken'),
  setRefreshToken: (token: string) => secureStorage.setItem('refreshToken', token),
  getAccessToken: () => secureStorage.getItem('accessToken'),
  /** Keeps a renewed token only for the session that asked for it; false when that session is over. */
  keepAccessToken: (accessToken: string, refreshToken: string) =>
    inTurn(async () => {
      if ((await secureStorage.getItem('refreshToken')) !== refreshToken) return false;
      await secureStorage.setItem('accessToken', accessToken);
      return true;
    }),

  /** The daily quiz's session id; the empty text when there is none. */
  getSessionId: () => storage.getItem('sessionId'),
  setSessionId: (id?: string | null) => storage.setItem('sessionId', id || ''),
  removeSessionId: () => storage.removeItem('sessionId'),

  /** The account that signed in, kept while it acts as a linked profile. */
  getPreviousUserDetails: () => readRecord('previousUserData'),
  setPreviousUserData: (user: UserDetails) => storage.setItem('previousUserData', JSON.stringify(user)),
  removePreviousUserData: () => storage.removeItem('previousUserData'),

  getActiveAssessStatus: async (): Promise<unknown> => {
    const text = await storage.getItem('activeAssessStatus');
    return text === null ? null : JSON.parse(text);
  },
  setActiveAssessStatus: (value: unknown) => storage.setItem('activeAssessStatus', JSON.stringify(value)),
  removeActiveAssessStatus: () => storage.removeItem('activeAssessStatus'),

  /** Signs an individual into the web store. */
  getAuthToken: () => secureStorage.getItem('authToken'),
  setAuthToken: (token: string) => secureStorage.setItem('authToken', token),
  removeAuthToken: () => secureStorage.removeItem('authToken'),
};
