import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { categoryReader } from '@/core/session/communityIds';
import { useIdentities } from '../posts/identities/useIdentities';
import { type ContentsRequest, loadContents } from './contents';

type ContentsOptions = Omit<ContentsRequest, 'reader'> & {
  session: Session | undefined;
  /** Inside the institute's own community. */
  murmo: boolean;
};

/** What the open tab shows. Nobody without an account finds posts. */
export function useContents({ session, murmo, ...shown }: ContentsOptions) {
  const identities = useIdentities(session);
  const hasPosts = shown.tab !== 'Forums' && shown.tab !== 'Projects';
  const reader = hasPosts && session ? categoryReader(session, identities ?? [], murmo) : undefined;
  const request = { ...shown, reader: reader?.postRequestingUserId ? reader : undefined };

  return useLoad(['community contents', request], () => loadContents(request), {
    enabled: !hasPosts || session !== undefined,
  });
}
