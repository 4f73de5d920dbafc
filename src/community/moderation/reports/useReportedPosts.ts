import { useState } from 'react';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { ReportedEntity } from '@/core/records/reports';
import { actingUserId, readerId, type Session } from '@/core/session';
import { moderatedInstituteId } from '@/core/session/communityIds';
import { readStoredSession } from '@/core/session/storedSession';
import { recordChanged, removeRecord } from '@/core/store/changeRecord';
import { hideSnackbar } from '@/ui/snackbar/showSnackbar';
import { useTask } from '@/ui/useTask';
import { isDecided, renewFeeds } from '../../posts/actions/decideOnPost';
import { getReportedPostList, ignoreReportedPost, removeReportedPost } from '../api';

const idOf = ({ entityId }: ReportedEntity) => entityId;

const decisions = {
  remove: { send: removeReportedPost, status: 'ACTION_TAKEN_AND_DELETED' },
  ignore: { send: ignoreReportedPost, status: 'ACTION_TAKEN_AND_DECLINED' },
} as const;

export type ReportDecision = keyof typeof decisions;

/** Removes a post or forum, or ignores its reports, and shows that wherever it is listed once it is done. */
async function decide({ entityId, entityType }: ReportedEntity, decision: ReportDecision) {
  const { send, status } = decisions[decision];
  const { user } = await readStoredSession();
  try {
    await send({ actionTakenByUserId: readerId(user), entityId });
  } catch (problem) {
    if (isDecided(problem)) {
      // How, only the lists can tell.
      recordChanged('report', entityId, { actionAllowed: false });
      renewFeeds();
    }
    throw problem;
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
  const { busy, run } = useTask();

  return {
    list: {
      ...list,
      // Somebody without an institute has none.
      items: session && !request.instituteId ? [] : list.items,
      loading: list.loading || !session,
    },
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
