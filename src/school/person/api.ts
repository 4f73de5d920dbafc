import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { nullIfGone } from '@/core/api/refusal';

/** What an address tells of somebody who has an account. */
export type KnownUser = {
  firstName?: string;
  lastName?: string;
  mobile?: string | number;
  countryCode?: string | number;
};

const getUserDetailsByEmail = ask(
  (email: string) => ({ url: Apis.FetchUserDetailsByEmail(email), credentials: true }),
  (contents) => readRecord<KnownUser>(contents),
);

/** Null for an address that belongs to nobody. */
export const findUserByEmail = (email: string) => getUserDetailsByEmail(email).catch(nullIfGone);
