import { useLoad } from '@/core/api/useLoad';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { readerId, type Session } from '@/core/session';
import { forumKeeper } from '@/core/session/communityIds';
import { isOnCommittee } from '@/core/session/posting';
import { removeRecord } from '@/core/store/changeRecord';
import type { Forum } from '@/core/store/forums';
import { showSnackbar } from '@/ui/snackbar';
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
  const removal = useTask((reason) => showSnackbar(reason, { isFailure: true }));

  return {
    list,
    mayManage: isStudent ? committee.data === true : Boolean(user),
    removing: removal.busy,
    // A page read while a forum goes may have been counted before or after it.
    loadMore: removal.busy ? undefined : list.loadMore,
    async remove({ id }: Forum) {
      await removal.run(async () => {
        await deleteForum(id);
        removeRecord('forum', id);
      });
      // The forums behind have moved up, and whoever is at the end of the list does not reach it again.
      await list.loadMore();
    },
  };
}
