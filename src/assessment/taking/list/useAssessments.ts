/*
 * Loads the candidate's list for the chosen subject, from a separate source for inactive
 * candidates, and takes the subjects on offer from the institute's curriculum.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { useCurriculumEntries } from '@/school/curriculum/useCurriculumEntries';
import { EVERY, everySubject } from '../../choices';
import { getInactiveStudentAssessmentList, getStudentAssessmentList } from '../api';

/** A candidate's assessments, and the subjects by which they can be chosen. */
export function useAssessments(user: UserDetails | null) {
  const { instituteId = '', userId, candidateStatus } = user ?? {};
  const [subjectId, setSubjectId] = useState(EVERY);
  // Each visit starts with all subjects. The callback must stay the same between renders, or the
  // effect would run again after a choice and undo it.
  useFocusEffect(useCallback(() => setSubjectId(EVERY), []));

  const load = candidateStatus === 'INACTIVE' ? getInactiveStudentAssessmentList : getStudentAssessmentList;
  // The key names everything the request depends on, including the status that selects `load`.
  const list = useLoad(
    ['candidate assessments', instituteId, userId, candidateStatus, subjectId],
    () => load({ instituteId, userId, subjectId }),
    { enabled: user !== null, keepLast: true },
  );
  const curriculum = useCurriculumEntries(instituteId);

  return {
    list,
    subjects: curriculum.data ? everySubject(curriculum.data.flatMap((entry) => entry.subjects)) : [],
    subjectId,
    setSubjectId,
  };
}
