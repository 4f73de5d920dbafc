import { usePagedLoad } from '@/core/api/usePagedLoad';
import { actingInstituteId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getPostMembers, type Member } from './api';

export type MembersScope = {
  /** Only those of the user's own institute. */
  murmo: boolean;
  communityLibrary: boolean;
};

const idOf = ({ userId }: Member) => userId;

/** All members of a community, those who contribute most first. */
export function useMembers({ murmo, communityLibrary }: MembersScope) {
  const session = useSession();
  const community = { instituteId: session && actingInstituteId(session, !murmo), communityLibrary };

  return usePagedLoad(
    ['members', community],
    async (page) => {
      const { members, totalPages } = await getPostMembers({ ...community, page });
      return { items: members, isLast: page >= totalPages - 1 };
    },
    idOf,
    { enabled: session !== undefined },
  );
}
