import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getInsConfigClasses } from './api';

/** The classes that a school has set up, as texts. */
export const useRegistrationClasses = (instituteId: string, options?: LoadOptions) =>
  useLoad(['registration classes', instituteId], () => getInsConfigClasses(instituteId), options);
