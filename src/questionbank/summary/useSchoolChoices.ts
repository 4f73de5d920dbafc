import { useLoad } from '@/core/api/useLoad';
import { getQuestionBankSubjectByClass } from '../api';
import { getQuestionBankClassSubList } from './api';

/** By what a school can narrow its questions down. */
export function useSchoolChoices(instituteId: string | undefined, className: string) {
  const enabled = instituteId !== undefined;
  const school = useLoad(['question bank classes', instituteId], () => getQuestionBankClassSubList(instituteId), {
    enabled,
  });
  const subjects = useLoad(
    ['question bank subjects', instituteId, className],
    () => getQuestionBankSubjectByClass({ userId: instituteId, instituteId, className }),
    { enabled },
  );
  return {
    classes: { ...school, names: school.data?.classes },
    subjects: { ...subjects, names: subjects.data },
    faculty: school.data?.faculty,
  };
}
