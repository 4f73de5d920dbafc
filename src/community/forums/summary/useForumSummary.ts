import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import type { Forum } from '@/core/records/forums';
import { readerId, type Session } from '@/core/session';
import { forumKeeper } from '@/core/session/communityIds';
import { isOnCommittee } from '@/core/session/posting';
import { removeRecord } from '@/core/store/changeRecord';
import { useTask } from '@/ui/useTask';
import { deleteForum, getForumSummary } from '../api';

const idOf = ({ id }: Forum) => id;

/** The forums of somebody's institute. Of its students, only those on its committee look after them. */
export function useForumSummary(session: Session | undefined) {
  const user = session?.user;
  const instituteId = readerId(user ?? null);
  const keeper = session && forumKeeper(session);
  const isStudent = user?.type === 'CANDIDATE';

  const list = usePagedLoad(['forum summary', instituteId], (page) => getForumSummary({ instituteId, page }), idOf, {
    enabled: instituteId !== undefined,
  });
  const committee = useLoad(['on the committee', keeper], async () => keeper !== undefined && isOnCommittee(keeper), {
    enabled: isStudent,
  });
  const [removed, setRemoved] = useState<string>();
  const removal = useTask();

  return {
    list,
    mayManage: isStudent ? committee.data === true : Boolean(user),
    /** The id of the forum that is being deleted. */
    removing: removal.busy ? removed : undefined,
    remove({ id }: Forum) {
      setRemoved(id);
      const task = async () => {
        await deleteForum(id);
        removeRecord('forum', id);
      };
      // The forums behind have moved up, and whoever is at the end of the list does not reach it again.
      removal.run(task, () => void list.loadMore());
    },
  };
}
