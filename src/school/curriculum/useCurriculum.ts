import { getEnableClassList } from '@/community/feed/api';
import { useLoad } from '@/core/api/useLoad';
import { getInstituteDataByCustomUrl } from '@/core/session/profiles';
import { actingInstituteId } from '@/core/session/storedSession';
import { useOwnProfile } from '@/profile/useOwnProfile';
import { getCaricullamList } from './api';

type SchoolRecord = {
  id: string;
  board?: { id?: string; shortName?: string };
  /** Three letters before the names of its assessments; chosen once. */
  assignmentPrefix?: string;
};

export type CurriculumState = NonNullable<ReturnType<typeof useCurriculum>['curriculum']>;

/** What the school teaches in which class; nothing until all of it is there. */
export function useCurriculum() {
  const own = useOwnProfile<SchoolRecord>(({ customUrl, userId }) => getInstituteDataByCustomUrl(customUrl, userId));
  const { session, profile: school } = own;
  const id = school?.id ?? '';
  const entries = useLoad(['curriculum', id], () => getCaricullamList(id), { enabled: id !== '' });
  const classes = useLoad(['enabled classes'], getEnableClassList);
  const parts = [own, entries, classes];

  return {
    curriculum: session &&
      school &&
      entries.data &&
      classes.data && {
        school,
        /** By which the classes of the school are asked for. */
        classesOwnerId: actingInstituteId(session),
        entries: entries.data,
        classes: classes.data,
        reloadSchool: own.reload,
        reloadEntries: entries.reload,
      },
    failed: parts.some(({ failed }) => failed),
    /** Loads again what did not come. */
    retry() {
      for (const { failed, reload } of parts) if (failed) reload();
    },
  };
}
