import { usePagedLoad } from '@/core/api/usePagedLoad';
import { getInsFacultyQuestionDetails } from './api';

type Filter = { className: string; subject: string; facultyId: string | undefined };

/** The questions of a school, or of one of its teachers. */
export const useQuestions = (instituteId: string | undefined, { className, subject, facultyId }: Filter) =>
  usePagedLoad(
    ['question bank questions', instituteId, className, subject, facultyId],
    (page) => getInsFacultyQuestionDetails({ instituteId, className, subject, facultyId, page }),
    ({ key }) => key,
    { enabled: instituteId !== undefined && facultyId !== undefined },
  );
