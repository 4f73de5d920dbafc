import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getConfigClasses } from './configuredClasses';

/** The classes that a school has. */
export const useConfiguredClasses = (instituteId: string | null | undefined, options?: LoadOptions) =>
  useLoad(['configured classes', instituteId], () => getConfigClasses(instituteId), options);
