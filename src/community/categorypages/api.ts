/*
 * Describes the requests about a community's members: who belongs, who could be added, whether a
 * user may add, and the adding itself. Each pairs a function building the request with, where the
 * answer matters, one reading its contents.
 */
import { ask, askForAny } from '@/core/api/ask';
import { readPlainList } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { readPage } from '../readPage';

export type MemberType = 'ADMIN' | 'MENTOR' | 'USER';

export type CommunityMember = { userId: string; userName?: string; email?: string; imageUrl?: string };

/**
 * `userId` identifies a member here, as it does for the chips and for leaving out those already
 * taken.
 */
const readMembers = (contents: unknown) => readPlainList<CommunityMember>(contents, ({ userId }) => userId);

type MembersRequest = { memberType: MemberType; communityCategory: string };

/**
 * These contents come as a page, of which only the items are passed on.
 */
export const getCommunityMemberList = askForAny(
  (request: MembersRequest) => ({ url: Apis.GetCommunityMemberList(request), credentials: true }),
  (contents) => readPage(contents, readMembers).items,
);

/** Who could be added. */
export const getAssociateUserList = askForAny(
  (request: MembersRequest) => ({ url: Apis.GetAssociateUserList(request), credentials: true }),
  readMembers,
);

/**
 * Only a literal `true` grants the permission; a missing or differently shaped answer counts as
 * no.
 */
export const checkCommunityAddMemberPermission = ask(
  (request: { userId: string | undefined; communityCategory: string }) => ({
    url: Apis.CheckCommunityAddMemberPermission(request),
  }),
  (contents) => contents === true,
);

export const createMemberToCommunity = ask((body: MembersRequest & { userIds: string[] }) => ({
  method: 'POST',
  url: Apis.CreateMemberToCommunity,
  success: '201 CREATED',
  body,
  credentials: true,
}));
