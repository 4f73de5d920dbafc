import { useEffect, useState } from 'react';
import { ask } from '@/core/api/ask';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { nullIfGone } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';

/** What an address tells of somebody who has an account. */
export type KnownUser = { firstName?: string; lastName?: string; mobile?: string | number; countryCode?: string };

const getUserDetailsByEmail = ask(
  (email: string) => ({ url: Apis.FetchUserDetailsByEmail(email), credentials: true }),
  (contents) => readRecord<KnownUser>(contents),
);

/** Null for an address that belongs to nobody. */
export const findUserByEmail = (email: string) => getUserDetailsByEmail(email).catch(nullIfGone);

/** How long nothing may have been typed. */
const TYPING_PAUSE = 500;

/**
 * Who has an account under an e-mail address, while it is typed; null for nobody, and until that is known.
 * An emptied field keeps the person found before: open the form anew to forget them.
 */
export function useUserLookup(email: string) {
  const wanted = email.trim().toLowerCase();
  const [address, setAddress] = useState('');

  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => setAddress(wanted), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [wanted]);

  const { data, reload } = useLoad(['userByEmail', address], () => findUserByEmail(address), {
    enabled: address !== '',
  });
  // A person is only ever shown beside their own address.
  const person = (!wanted || wanted === address) && data ? data : null;
  return { person, lookAgain: reload };
}
