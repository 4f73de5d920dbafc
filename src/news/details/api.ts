import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/records';

/** The roles in which a contact may post. */
type PostRoles = { candidate?: boolean; admin?: boolean; faculty?: boolean };

export const getUserWiseCommunities = call<
  [contact: { mobile: string | number; email: string }],
  ApiEnvelope<PostRoles>
>((contact) => ({ url: Apis.GetUserWiseCommunities(contact), credentials: true }));

/** Whether somebody sits on the institute's approval committee. A request that fails is the caller's to catch. */
export const getCommeteMember = call<
  [member: { userId: string | undefined; instituteId: string | undefined }],
  ApiEnvelope<{ status?: 'ENABLE' | 'DISABLE' }>
>((member) => ({ url: Apis.GetCommeteMember(member), credentials: true }), {
  acceptedOnly: true,
  keepErrors: true,
  unanswered: 'throws',
});
