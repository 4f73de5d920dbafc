import { actingInstituteId, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getFeedsDetails } from '../api';
import { useReadAs } from '../identities/useReadAs';

/** A post as the account sees it that the user acts as. */
export function usePostDetails(slug: string, murmo = false) {
  const session = useSession();
  const user = session?.user ?? null;
  const instituteId = murmo && session ? actingInstituteId(session) : null;
  const { record, ...reading } = useReadAs(session, {
    key: ['post details', slug, instituteId],
    read: (postRequestingUserId) => getFeedsDetails({ postRequestingUserId, slug, instituteId }),
    readerId: user?.userId,
  });

  return {
    ...reading,
    /** Null when there is none to show, as to a visitor. */
    post: session?.user === null ? null : record,
    userId: readerId(user),
  };
}
