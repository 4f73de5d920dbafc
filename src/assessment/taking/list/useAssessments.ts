import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { getCaricullamList } from '@/school/curriculum/api';
import type { Choice } from '@/ui/form/ChoiceField';
import { getInactiveStudentAssessmentList, getStudentAssessmentList } from '../api';

/** At each visit; the choice "All" is called "ALL". */
const EVERY_SUBJECT = 'All';

/** A candidate's assessments, and the subjects by which they can be chosen. */
export function useAssessments(user: UserDetails | null) {
  const { instituteId = '', userId, candidateStatus } = user ?? {};
  const [subjectId, setSubjectId] = useState(EVERY_SUBJECT);
  useFocusEffect(useCallback(() => setSubjectId(EVERY_SUBJECT), []));

  const load = candidateStatus === 'INACTIVE' ? getInactiveStudentAssessmentList : getStudentAssessmentList;
  const list = useLoad(
    ['candidate assessments', instituteId, userId, candidateStatus, subjectId],
    () => load({ instituteId, userId, subjectId }),
    { enabled: user !== null, keepLast: true },
  );
  const curriculum = useLoad(['curriculum', instituteId], () => getCaricullamList(instituteId), {
    enabled: instituteId !== '',
  });

  // The first of several classes names a subject.
  const names = new Map<string, string>();
  for (const { id, name } of curriculum.data?.flatMap(({ subjects }) => subjects) ?? []) {
    if (!names.has(id)) names.set(id, name);
  }
  const subjects: Choice[] = [...names].map(([value, label]) => ({ value, label }));

  return {
    list,
    subjects: curriculum.data ? [{ value: 'ALL', label: 'All' }, ...subjects] : [],
    subjectId,
    setSubjectId,
  };
}
