import { contentsOf, readRecord } from '@/core/api/contents';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { rememberActor } from '@/core/session/acting';
import { useSession } from '@/core/session/useSession';

type LookUp = (user: UserDetails) => Promise<ApiEnvelope | null | undefined>;

/** Who acts, and that profile's record as the backend has it at each visit. */
export function useOwnProfile<Profile extends object>(lookUp: LookUp) {
  const session = useSession();
  const user = session?.user ?? null;

  async function find() {
    const isStillActing = rememberActor();
    const profile = user && readRecord<Profile>(contentsOf(await lookUp(user)));
    // What comes for somebody who no longer acts is nobody's.
    if (!profile || !isStillActing()) throw new Refusal();
    return profile;
  }

  const { data, loading, failed, reload } = useLoad(['own profile', user?.type, user?.userId, user?.id], find, {
    enabled: user !== null,
  });
  return { session, user, profile: data, loading, failed, reload, find };
}
