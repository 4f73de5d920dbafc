import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';
import type { UserKind } from '@/core/constants';
import type { UserDetails } from './records';

/** The roles in which a contact may post. */
type PostRoles = { candidate?: boolean; admin?: boolean; faculty?: boolean };

export const getUserWiseCommunities = call<
  [contact: { mobile: string | number; email: string }],
  ApiEnvelope<PostRoles>
>((contact) => ({ url: Apis.GetUserWiseCommunities(contact), credentials: true }));

/** A request that fails is the caller's to catch. */
export const getCommeteMember = call<
  [member: { userId: string | undefined; instituteId: string | undefined }],
  ApiEnvelope<{ status?: 'ENABLE' | 'DISABLE' }>
>((member) => ({ url: Apis.GetCommeteMember(member), credentials: true }), {
  acceptedOnly: true,
  keepErrors: true,
  unanswered: 'throws',
});

type Account = UserDetails & { userType?: UserKind };

/** Whether somebody has a role in which contacts may post. */
export async function hasPostingRole({ mobile, email, userType }: Account) {
  const reply = await getUserWiseCommunities({ mobile: mobile ?? 0, email: email ?? '' });
  const roles = reply?.statusCode === 200 ? reply.body : null;
  return userType !== 'CANDIDATE' && Boolean(roles?.admin || roles?.faculty);
}

/** Whether somebody sits on the institute's approval committee. */
export async function isOnCommittee({ userId, instituteId }: Account) {
  const reply = await getCommeteMember({ userId, instituteId }).catch(() => null);
  return reply?.statusCode === 200 && reply.body?.status === 'ENABLE';
}
