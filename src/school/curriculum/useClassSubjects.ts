import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getSubjectByClass } from './api';

/** The subjects that a school teaches in a class. */
export const useClassSubjects = (ofClass: Parameters<typeof getSubjectByClass>[0], options?: LoadOptions) =>
  useLoad(['class subjects', ofClass], () => getSubjectByClass(ofClass), options);
