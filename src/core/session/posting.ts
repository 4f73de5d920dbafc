import { ask } from '@/core/api/ask';
import { call } from '@/core/api/call';
import { readRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';
import type { UserKind } from '@/core/constants';
import type { UserDetails } from './records';

/** By which the backend finds somebody's accounts. */
export type Contact = { mobile: string | number; email: string };

/** The roles in which a contact may do something. */
export type PostPermission = { admin?: boolean; candidate?: boolean; faculty?: boolean };

export const readPermission = (contents: unknown): PostPermission => readRecord<PostPermission>(contents) ?? {};

/** In which roles a contact may post. */
export const getCommunityPostPermission = ask(
  (contact: Contact) => ({ url: Apis.GetCommunityPostPermission(contact), credentials: true }),
  readPermission,
);

/** Whether somebody may open forums, and approve what others post. */
export const getForumPermission = ask(
  (member: { userId: string | undefined; instituteId: string | null | undefined }) => ({
    url: Apis.GetForumPermission(member),
    credentials: true,
  }),
  (contents) => readRecord<{ create?: boolean }>(contents)?.create === true,
);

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
  const contact = { mobile: mobile ?? 0, email: email ?? '' };
  const roles = await getCommunityPostPermission(contact).catch((): PostPermission => ({}));
  return userType !== 'CANDIDATE' && Boolean(roles.admin || roles.faculty);
}

/** Whether somebody sits on the institute's approval committee. */
export async function isOnCommittee({ userId, instituteId }: Account) {
  const reply = await getCommeteMember({ userId, instituteId }).catch(() => null);
  return reply?.statusCode === 200 && reply.body?.status === 'ENABLE';
}
