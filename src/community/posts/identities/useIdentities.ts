import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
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
