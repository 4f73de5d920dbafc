import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId, type Session } from '@/core/session';
import { feedReaderId, forumKeeper } from '@/core/session/communityIds';
import { useCandidateStatus } from '@/core/session/useCandidateStatus';
import { useForumPermission } from '@/core/session/useForumPermission';
import { checkSavedMagazineViewStatus } from './accountApi';

/** What the account's menu depends on, beside who acts. */
export function useMenuFlags(session: Session | undefined) {
  const user = session?.user;
  const enabled = Boolean(user);

  const mayBeStudent = user?.type === 'CANDIDATE' || user?.type === 'INDIVIDUAL';
  const userId = user?.userId;
  const status = useCandidateStatus(mayBeStudent ? userId : undefined);
  // Who has left the school does not come back while the screen is open.
  const [candidateActive, setCandidateActive] = useState(true);
  if (candidateActive && status.data === 'INACTIVE') setCandidateActive(false);

  const member = session && forumKeeper(session);
  const permission = useForumPermission(enabled ? member : undefined);

  const collector = {
    userId: session && feedReaderId(session),
    instituteId: session && actingInstituteId(session),
  };
  const magazine = useLoad(['magazine applicable', collector], () => checkSavedMagazineViewStatus(collector), {
    enabled,
  });

  return {
    candidateActive,
    // Later visits keep the menu that is on show, with its open groups.
    candidateStatusLoading: status.unanswered,
    forumPermission: permission.data ?? false,
    forumPermissionLoading: permission.loading && permission.data === undefined,
    magazineApplicable: magazine.data ?? false,
    magazineLoading: magazine.loading && magazine.data === undefined,
  };
}
