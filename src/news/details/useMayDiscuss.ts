import { useLoad } from '@/core/api/useLoad';
import type { UserKind } from '@/core/constants';
import type { Session, UserDetails } from '@/core/session';
import { getCommeteMember, getUserWiseCommunities } from './api';

type Account = UserDetails & { userType?: UserKind };

async function mayPost({ mobile, email, userType }: Account) {
  const reply = await getUserWiseCommunities({ mobile: mobile ?? 0, email: email ?? '' });
  const roles = reply?.statusCode === 200 ? reply.body : null;
  return userType !== 'CANDIDATE' && Boolean(roles?.admin || roles?.faculty);
}

async function isOnCommittee({ userId, instituteId }: Account) {
  const reply = await getCommeteMember({ userId, instituteId }).catch(() => null);
  return reply?.statusCode === 200 && reply.body?.status === 'ENABLE';
}

/** Whether the reader may start a discussion about the news: institutes always may, others need a role in one. */
export function useMayDiscuss(session: Session | undefined) {
  const account = session?.signedIn ? session.user : null;
  const isInstitute = account?.type === 'INSTITUTE';

  const { data: hasRole = false } = useLoad(
    ['mayDiscuss', account?.type, account?.userId, account?.instituteId],
    async () => account !== null && (await Promise.all([mayPost(account), isOnCommittee(account)])).includes(true),
    { enabled: account !== null && !isInstitute },
  );

  return isInstitute || hasRole;
}
