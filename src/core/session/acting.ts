import { type CustomUrlProfile, readProfile } from '@/core/records/profiles';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { actorChanged } from '@/core/store/resets';
import { getUserDataByCustomUrl } from './profiles';
import type { UserDetails } from './records';
import { sessionStore } from './sessionStore';
import { dropLoaded, inTurn } from './startSession';
import { hasFields, readStoredSession, type StoredSession, signedInAccount } from './storedSession';

/** A linked profile's own record, as its look-up brings it. */
export type ActorRecord = UserDetails & CustomUrlProfile;

let switches = 0;

/** Gives a function that tells later whether the same profile of the same session still acts. */
export function rememberActor() {
  const session = sessionStore.getSessionNumber();
  const switchesBefore = switches;
  return () => session === sessionStore.getSessionNumber() && switchesBefore === switches;
}

async function write({ user, previousUser }: StoredSession) {
  // The account that signed in comes first: a profile that acts without it would have no way back.
  if (previousUser) await sessionStore.setPreviousUserData(previousUser);
  if (user) await sessionStore.updateUserData(user);
  if (!previousUser) await sessionStore.removePreviousUserData();
}

/** Nothing of the profile that acted before reaches the next: what it has loaded, is loading, or plays the quiz with. */
async function change(session: StoredSession, profile: CustomUrlProfile) {
  const former = await readStoredSession();
  try {
    await write(session);
    await sessionStore.removeSessionId();
  } catch (problem) {
    await write(former);
    throw problem;
  }
  switches += 1;
  dropLoaded(actorChanged());
  store.dispatch(fetchUserCustomUrlData(profile));
}

/**
 * Lets the account that signed in act as one of its linked profiles, until it returns to itself.
 * `account` is that account's record, where a newer one than the stored is known.
 */
export const actAs = (profile: ActorRecord, account?: UserDetails) =>
  inTurn(async () => {
    const signedIn = account ?? signedInAccount(await readStoredSession());
    if (!signedIn) throw new Error('Nobody is signed in');
    await change({ user: profile, previousUser: signedIn }, profile);
  });

/**
 * Gives the device back to the account that signed in; false when no other profile acts.
 * Nobody waits for the account's profile: until it has come, its own record tells who it is.
 */
export async function returnToAccount() {
  const account = await inTurn(async () => {
    const { previousUser } = await readStoredSession();
    if (!previousUser || !hasFields(previousUser)) return null;
    await change({ user: previousUser, previousUser: null }, previousUser);
    return previousUser;
  });
  if (account?.type === 'INDIVIDUAL') refreshProfile(account);
  return account !== null;
}

/** Looks up the profile of who acts, and keeps it; null when it did not come, or somebody else acts by then. */
export async function refreshProfile({ type, customUrl }: UserDetails) {
  const isStillActing = rememberActor();
  const reply = await getUserDataByCustomUrl({ type, customUrl });
  const profile = reply?.statusCode === 200 ? readProfile(reply.body) : null;
  if (!profile || !isStillActing()) return null;
  store.dispatch(fetchUserCustomUrlData(profile));
  return profile;
}
