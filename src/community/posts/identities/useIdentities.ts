import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
import type { PostAsIdentity } from '@/core/records/posts';
import type { Session } from '@/core/session';
import { postingContact } from '@/core/session/communityIds';
import { getEntityUserList } from '../api';

const NAME = 'identities';

/** For who needs them where they did not come. */
export const reloadIdentities = () =>
  queryClient.refetchQueries({ queryKey: [NAME], type: 'active' }, { cancelRefetch: false });

/** The accounts as which the user may post, react and comment; nothing until they are known. */
export function useIdentities(session: Session | undefined) {
  const contact = session?.signedIn ? postingContact(session) : undefined;
  const { data } = useLoad([NAME, contact], async () => (contact ? getEntityUserList(contact) : []), {
    enabled: contact !== undefined,
  });
  return data;
}

/** The same for a request that has to wait for them; none where they cannot be told. */
export async function findIdentities(session: Session): Promise<PostAsIdentity[]> {
  if (!session.signedIn) return [];
  const contact = postingContact(session);
  const known = { queryKey: [NAME, contact], staleTime: Number.POSITIVE_INFINITY };
  return queryClient.fetchQuery({ ...known, queryFn: () => getEntityUserList(contact) }).catch(() => []);
}
