import { useRef } from 'react';
import { Refusal } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getFeedsDetails } from '../api';
import { useActingIdentity } from '../identities/useActingIdentity';
import { useIdentities } from '../identities/useIdentities';

/** Null for a post that is not there any more: asking again would not help. */
const readDetails = (request: Parameters<typeof getFeedsDetails>[0]) =>
  getFeedsDetails(request).catch((problem: unknown) => {
    if (problem instanceof Refusal && problem.status === 404) return null;
    throw problem;
  });

/** A post as the account sees it that the user acts as. `murmo`: inside the institute's own community. */
export function usePostDetails(slug: string, murmo = false) {
  const session = useSession();
  const identities = useIdentities(session);
  const { actingIdentity, chooseIdentity } = useActingIdentity(identities);
  const user = session?.user ?? null;

  const request = {
    postRequestingUserId: actingIdentity?.userId ?? user?.userId,
    slug,
    instituteId: murmo && session ? actingInstituteId(session) : null,
  };
  const { data, failed, reload } = useLoad(['post details', request], () => readDetails(request), {
    enabled: Boolean(request.postRequestingUserId),
  });

  // What was read for another account stays, with what is being written under it, until the post has come for this one.
  const last = useRef(data);
  if (data !== undefined) last.current = data;
  const other = last.current && { ...last.current, liked: false, likeEvent: '' as const };

  return {
    /** Null when there is none to show, as to a visitor. */
    post: session?.user === null ? null : data === undefined ? other : data,
    userId: readerId(user),
    identities,
    identity: actingIdentity,
    onChooseIdentity: chooseIdentity,
    /** It could not be read for this account. */
    failed: failed && data === undefined,
    reload,
  };
}
