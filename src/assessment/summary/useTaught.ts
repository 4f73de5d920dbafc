import { useEffect } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Session } from '@/core/session';
import { curriculumInstituteId, teachingFacultyId } from '@/core/session/assessmentIds';
import { endRole } from '@/profile/endedRole';
import { useCurriculumEntries } from '@/school/curriculum/useCurriculumEntries';
import { notLoaded } from '@/ui/form/notLoaded';
import { getAuthor } from './api';

/** The classes and subjects whose assessments can be listed: a school's own, or those of a faculty member. */
export function useTaught(session: Session | undefined) {
  const isSchool = session?.user?.type === 'INSTITUTE';
  const schoolId = (session && curriculumInstituteId(session)) ?? '';
  const facultyId = session && teachingFacultyId(session);
  const curriculum = useCurriculumEntries(isSchool ? schoolId : '');
  const author = useLoad(['assessment author', facultyId], () => getAuthor(facultyId), {
    enabled: !isSchool && Boolean(facultyId),
  });

  const hasLeft = author.data?.hasLeft;
  useEffect(() => {
    if (hasLeft) endRole();
  }, [hasLeft]);

  const taught = isSchool ? curriculum : author;
  const entries = (isSchool ? curriculum.data : author.data?.entries) ?? [];
  return {
    entries,
    subjects: isSchool ? entries.flatMap((entry) => entry.subjects) : (author.data?.subjects ?? []),
    loaded: taught.data !== undefined,
    notice: notLoaded(taught, 'choices'),
    /** Undefined until it is known. */
    writesNews: author.data ? author.data.writesNews : author.failed ? false : undefined,
  };
}
