import type { UnknownAction } from '@reduxjs/toolkit';
import { queryClient } from '@/core/api/queryClient';
import { forgetChanges } from '@/core/api/recordChanges';
import { persistor, store } from '@/core/store';
import { dropRunningLoads } from '@/core/store/createLoader';
import { accountChanged } from '@/core/store/resets';
import { storage } from '@/device/storage';
import { createQueue } from './createQueue';
import type { UserDetails } from './records';
import { sessionStore } from './sessionStore';

export const LAST_ACCOUNT_KEY = 'lastAccountId';

/** Nothing that one has loaded, is loading or has just changed reaches the next. `change` says who is the next. */
export function dropLoaded(change: UnknownAction) {
  dropRunningLoads();
  forgetChanges();
  queryClient.clear();
  store.dispatch(change);
}

async function keepAccount(accountId: string) {
  if ((await storage.getItem(LAST_ACCOUNT_KEY)) === accountId) return;
  dropLoaded(accountChanged());
  // Noted once the stored copy is empty too: an app that is closed in between drops it at its next start.
  await persistor.flush();
  await storage.setItem(LAST_ACCOUNT_KEY, accountId);
}

/** Apart from the session's own, which the tasks in it wait for: a sign-in, a switch of profiles and a clean-up never mix. */
export const inTurn = createQueue();

/** Signs a user in. What the store keeps of another account's own data is dropped. */
export const startSession = (user: UserDetails, refreshToken: string) =>
  inTurn(async () => {
    await sessionStore.setSessionData(user, refreshToken);
    await keepAccount(user.userId ?? user.id ?? '');
  });

/** Drops what the store keeps of the last account's own data: whoever holds the device next must not see it. */
export const forgetAccount = () => inTurn(() => keepAccount(''));

/** Whether somebody is signed in. What is left of a session that has lost its tokens is removed. */
export const isAuthenticated = () =>
  inTurn(async () => {
    const signedIn = await sessionStore.isAuthenticated();
    if (!signedIn) await keepAccount('');
    return signedIn;
  });
