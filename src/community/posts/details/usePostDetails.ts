import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getFeedsDetails } from '../api';
import { useActingIdentity } from '../identities/useActingIdentity';
import { useIdentities } from '../identities/useIdentities';

/** A post as the account sees it that the user acts as. `murmo`: inside the institute's own community. */
export function usePostDetails(slug = '', murmo = false) {
  const session = useSession();
  const identities = useIdentities(session);
  const { actingIdentity, chooseIdentity } = useActingIdentity(identities);
  const user = session?.user ?? null;

  const request = {
    postRequestingUserId: actingIdentity?.userId ?? user?.userId,
    slug,
    instituteId: murmo && session ? actingInstituteId(session) : null,
  };
  const { data, outdated, failed, reload } = useLoad(['post details', request], () => getFeedsDetails(request), {
    enabled: Boolean(slug && request.postRequestingUserId),
    keepLast: true,
  });

  return {
    /** It stays on show while it is read for another account, whose reaction is not known yet. */
    post: data && outdated ? { ...data, liked: false, likeEvent: '' as const } : data,
    userId: readerId(user),
    identities,
    identity: actingIdentity,
    onChooseIdentity: chooseIdentity,
    failed: failed || slug === '',
    reload,
  };
}
