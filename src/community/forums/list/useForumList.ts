import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { forumInstituteId, forumKeeper, forumReaderId } from '@/core/session/communityIds';
import { useForumPermission } from '@/core/session/useForumPermission';
import { getForumList } from '../api';

type ForumListOptions = {
  guest: boolean;
  session: Session | undefined;
  murmo: boolean;
  /** The slug of a community; all of them without. */
  community: string | undefined;
  topic: string;
};

export function useForumList({ guest, session, murmo, community, topic }: ForumListOptions) {
  // A visitor asks without ids.
  const member = guest ? undefined : session;
  const request = {
    requestingUserId: member && forumReaderId(member),
    communityCategory: community || 'all',
    category: topic,
    instituteId: member && forumInstituteId(member, murmo),
  };
  const keeper = member && forumKeeper(member);

  const forums = useLoad(['forums', request], () => getForumList(request), {
    enabled: guest || member !== undefined,
    keepLast: true,
  });
  const mayCreate = useForumPermission(keeper).data === true;

  return { forums, mayCreate };
}
