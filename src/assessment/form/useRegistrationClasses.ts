import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getInsConfigClasses } from './api';

/**
 * The classes that people can register for, and that newsletters go to. The backends list them apart from those of
 * `useConfiguredClasses`.
 */
export const useRegistrationClasses = (instituteId: string, options?: LoadOptions) =>
  useLoad(['registration classes', instituteId], () => getInsConfigClasses(instituteId), options);
