import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { actingUserId, readerId, type Session } from '@/core/session';
import { moderatedInstituteId } from '@/core/session/communityIds';
import { readIdentity } from '@/core/session/identity';
import { recordChanged, removeRecord } from '@/core/store/changeRecord';
import type { ReportedEntity } from '@/core/store/reports';
import { hideSnackbar, showSnackbar } from '@/ui/snackbar/showSnackbar';
import { useTask } from '@/ui/useTask';
import { getReportedPostList, ignoreReportedPost, removeReportedPost } from '../api';

const idOf = ({ entityId }: ReportedEntity) => entityId;

const decisions = {
  remove: { send: removeReportedPost, status: 'ACTION_TAKEN_AND_DELETED' },
  ignore: { send: ignoreReportedPost, status: 'ACTION_TAKEN_AND_DECLINED' },
} as const;

export type ReportDecision = keyof typeof decisions;

const tellFailure = (reason: string) => showSnackbar(reason, { isFailure: true });

/** Removes a post or forum, or ignores its reports, and shows that wherever it is listed once it is done. */
async function decide({ entityId, entityType }: ReportedEntity, decision: ReportDecision) {
  const { send, status } = decisions[decision];
  const { user } = await readIdentity();
  try {
    await send({ actionTakenByUserId: readerId(user), entityId });
  } catch (problem) {
    if (!(problem instanceof Refusal)) throw problem;
    // Somebody else has decided: how, only the list can tell.
    if (problem.status === 409 || problem.status === 404) recordChanged('report', entityId, { actionAllowed: false });
    // Also where the user has gone on to another screen, and believes it done.
    return tellFailure(problem.message || SOMETHING_WENT_WRONG);
  }
  recordChanged('report', entityId, { actionAllowed: false, status, actionTakenByUserName: user?.name ?? '' });
  if (decision === 'remove') removeRecord(entityType === 'FORUM' ? 'forum' : 'post', entityId);
}

/** What has been reported in an institute, and what is decided on it. */
export function useReportedPosts(session: Session | undefined) {
  const request = {
    instituteId: session && moderatedInstituteId(session),
    requestingUserId: session && actingUserId(session),
    size: 20,
  };
  const list = usePagedLoad(['reported posts', request], (page) => getReportedPostList({ ...request, page }), idOf, {
    enabled: request.instituteId !== undefined,
  });
  const [decided, setDecided] = useState<string>();
  const { busy, run } = useTask(tellFailure);

  return {
    list: { ...list, loading: list.loading || !session },
    /** The id of the one whose decision is on its way. */
    deciding: busy ? decided : undefined,
    decide(entity: ReportedEntity, decision: ReportDecision) {
      if (busy) return;
      // The failure of the try before is not this one's.
      hideSnackbar();
      setDecided(entity.entityId);
      run(() => decide(entity, decision));
    },
  };
}
