import { store } from '@/core/store';
import { accountChanged } from '@/core/store/accountChanged';
import { dropRunningLoads } from '@/core/store/createLoader';
import { storage } from '@/device/storage';
import type { UserDetails } from './records';
import { sessionStore } from './sessionStore';

const LAST_ACCOUNT_KEY = 'lastAccountId';

/** Signs a user in. What the store keeps of another account's own data is dropped first. */
export async function startSession(user: UserDetails, refreshToken: string) {
  const accountId = user.userId ?? user.id ?? '';
  if ((await storage.getItem(LAST_ACCOUNT_KEY)) !== accountId) {
    dropRunningLoads();
    store.dispatch(accountChanged());
    await storage.setItem(LAST_ACCOUNT_KEY, accountId);
  }
  await sessionStore.setSessionData(user, refreshToken);
}
