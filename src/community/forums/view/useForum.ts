import { useLoad } from '@/core/api/useLoad';
import type { ForumLink } from '@/core/navigation/routes';
import type { Forum } from '@/core/records/forums';
import { actingInstituteId } from '@/core/session';
import { viewerId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { useReadAs } from '../../posts/identities/useReadAs';
import { getForumDetaislBySlug, getForumReactionStatus } from '../api';

export type ForumOptions = {
  /** As the screen before told of it. */
  item: ForumLink;
  murmo?: boolean;
  /** Somebody who has not signed in. */
  guest?: boolean;
};

/** A forum as the account sees it that the user acts as. */
export function useForum({ item, murmo = false, guest = false }: ForumOptions) {
  const session = useSession();
  const { slug = '', entityId } = item;
  const userId = session && viewerId(session);
  const instituteId = murmo && session ? actingInstituteId(session) : null;
  const { record, ...reading } = useReadAs(session, {
    key: ['forum', slug, instituteId],
    read: (requestingUserId) => getForumDetaislBySlug({ requestingUserId, slug, instituteId }),
    readerId: userId,
    guest,
    lasting: true,
  });

  const actor = { slug, requestingUserId: reading.identity?.userId ?? userId };
  const permission = useLoad(['may react to forum', actor], () => getForumReactionStatus(actor), {
    enabled: !guest && actor.requestingUserId !== undefined,
  });

  /** Of a reported forum, the list knows no more than the id. */
  const listed: Partial<Forum> = entityId ? { id: entityId } : item;

  return {
    ...reading,
    /** Null when there is none to show, as to a visitor on a member's page. */
    forum: !guest && session?.user === null ? null : record,
    listed,
    canReact: permission.data ?? record?.canReact,
    /** The account that signed in. */
    userId,
  };
}
