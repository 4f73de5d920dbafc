import { useRef } from 'react';
import { nullIfGone } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import type { Reactable } from '@/core/records/posts';
import type { Session } from '@/core/session';
import { useActingIdentity } from './useActingIdentity';
import { useIdentities } from './useIdentities';

type Reading<Entity> = {
  /** Names the request, but for the account. */
  key: readonly unknown[];
  read: (userId: string | undefined) => Promise<Entity | null>;
  /** For whom it is read while there is no account to act as. */
  readerId: string | undefined;
  /** A visitor's is read for nobody. */
  guest?: boolean;
  /** The account that was chosen stays so while the user looks at another screen. */
  lasting?: boolean;
};

/** A post or forum as the account sees it that the user acts as. For another post or forum, the caller starts anew. */
export function useReadAs<Entity extends Reactable>(
  session: Session | undefined,
  { key, read, readerId, guest = false, lasting }: Reading<Entity>,
) {
  const identities = useIdentities(session);
  const { actingIdentity, chooseIdentity } = useActingIdentity(identities, lasting);
  const userId = actingIdentity?.userId ?? readerId;
  const { data, failed, reload } = useLoad([...key, userId], () => read(userId).catch(nullIfGone), {
    enabled: guest ? session !== undefined : Boolean(userId),
  });

  // What was read for another account stays, with what is being written under it, until it has come for this one.
  const last = useRef(data);
  if (data !== undefined) last.current = data;
  const other = last.current && { ...last.current, liked: false, likeEvent: '' as const, canReact: undefined };

  return {
    /** Null when there is none. */
    record: data === undefined ? other : data,
    /** It could not be read for this account. */
    failed,
    reload,
    identities,
    identity: actingIdentity,
    onChooseIdentity: chooseIdentity,
  };
}
