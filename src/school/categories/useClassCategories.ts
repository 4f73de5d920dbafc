import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { classRank } from '@/core/text/classes';
import { useConfiguredClasses } from '../useConfiguredClasses';
import { getAllClassCategory } from './api';

/** Which news the classes of a school get; nothing until its classes are known too. */
export function useClassCategories() {
  const session = useSession();
  const userId = session?.user?.userId ?? '';
  const classesOwnerId = session && actingInstituteId(session);
  const classes = useConfiguredClasses(classesOwnerId, { enabled: session !== undefined });
  const sets = useLoad(['class categories', userId], () => getAllClassCategory(userId), {
    enabled: session !== undefined,
  });

  return {
    /** For whom promotions are asked for. */
    viewerId: readerId(session?.user ?? null),
    school: classes.data &&
      sets.data && {
        instituteId: userId,
        classes: classes.data,
        sets: [...sets.data].sort((one, other) => classRank(one.studentClass) - classRank(other.studentClass)),
        reload: sets.reload,
      },
    failed: classes.failed || sets.failed,
    retry() {
      classes.reload();
      sets.reload();
    },
  };
}
