/*
 * Loads a community's admins, mentors and ordinary members as three separate lists, and asks
 * whether the user may add to them. The lists are then summed up in one loading state, one failure
 * state and one reload.
 */
import { useLoad } from '@/core/api/useLoad';
import { type Session, signedInAccount } from '@/core/session';
import { checkCommunityAddMemberPermission, getCommunityMemberList, type MemberType } from './api';

function useMembers(memberType: MemberType, communityCategory: string) {
  const request = { memberType, communityCategory };
  // The request is part of the key, which tells the three member types and the communities apart.
  return useLoad(['category members', request], () => getCommunityMemberList(request), {
    enabled: communityCategory !== '',
  });
}

/** Who belongs to a community, and whether the user may add others. `communityCategory` is its key, empty for none. */
export function useCategoryMembers(communityCategory: string, session: Session | undefined) {
  const enabled = communityCategory !== '';
  const admins = useMembers('ADMIN', communityCategory);
  const mentors = useMembers('MENTOR', communityCategory);
  const members = useMembers('USER', communityCategory);

  // Without a session or a signed-in account `userId` is undefined, and the permission is then not
  // asked for.
  const request = { userId: session && signedInAccount(session)?.userId, communityCategory };
  const permission = useLoad(['may add members', request], () => checkCommunityAddMemberPermission(request), {
    enabled: enabled && request.userId !== undefined,
  });

  // The permission is left out here: if it fails, `mayAdd` is merely false, and the lists neither
  // wait nor count as failed. An empty list that has arrived is truthy, so it no longer counts as
  // loading.
  const lists = [admins, mentors, members];
  return {
    admins: admins.data ?? [],
    mentors: mentors.data ?? [],
    members: members.data ?? [],
    mayAdd: permission.data === true,
    loading: enabled && lists.some(({ data, failed }) => !data && !failed),
    failed: lists.some(({ failed }) => failed),
    // Reloads the three lists side by side and reports an error if one of them had one.
    async reload() {
      const loads = await Promise.all(lists.map(({ reload }) => reload()));
      return { isError: loads.some(({ isError }) => isError) };
    },
  };
}
