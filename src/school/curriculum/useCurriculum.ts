import { useEnabledClasses } from '@/community/feed/useEnabledClasses';
import { retryMissing } from '@/core/api/retryMissing';
import { getInstituteDataByCustomUrl } from '@/core/session/profiles';
import { actingInstituteId } from '@/core/session/storedSession';
import { useOwnProfile } from '@/profile/useOwnProfile';
import { useCurriculumEntries } from './useCurriculumEntries';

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
  const entries = useCurriculumEntries(id);
  const classes = useEnabledClasses();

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
    retry: retryMissing([own, entries, classes]),
  };
}
