import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { hasPostingRole, isOnCommittee } from '@/core/session/posting';

/** Whether the reader may start a discussion about the news: institutes always may, others need a role in one. */
export function useMayDiscuss(session: Session | undefined) {
  const account = session?.signedIn ? session.user : null;
  const isInstitute = account?.type === 'INSTITUTE';

  const { data: hasRole = false } = useLoad(
    ['mayDiscuss', account?.type, account?.userId, account?.instituteId],
    async () =>
      account !== null && (await Promise.all([hasPostingRole(account), isOnCommittee(account)])).includes(true),
    { enabled: account !== null && !isInstitute },
  );

  return isInstitute || hasRole;
}
