import { type CustomUrlProfile, readProfile } from '@/core/records/profiles';
import { store } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { sessionStore } from './sessionStore';
import { inTurn } from './startSession';

type OwnRecord = CustomUrlProfile & { firstName?: string; lastName?: string; mobile?: string | number };

/** Lets the whole app know what has been looked up of who acts, as after a change of name. */
export const keepOwnRecord = (record: OwnRecord) =>
  inTurn(async () => {
    const user = await sessionStore.getUserDetails();
    // Somebody else may act by now.
    if (!user || user.customUrl !== record.customUrl) return;
    // What a record lacks, as a school does both names, stays as it was known.
    const { firstName, lastName, email = user.email, mobile } = record;
    const name = [firstName, lastName].filter(Boolean).join(' ') || user.name;
    await sessionStore.updateUserData({ ...user, name, email, mobile: mobile ? String(mobile) : user.mobile });
    store.dispatch(fetchUserCustomUrlData(readProfile(record)));
  });

/** Once its form was accepted, a profile is complete, as the next sign-in would tell. */
export const completeOwnProfile = () =>
  inTurn(async () => {
    const user = await sessionStore.getUserDetails();
    if (user) await sessionStore.updateUserData({ ...user, profileCompleted: true });
  });
