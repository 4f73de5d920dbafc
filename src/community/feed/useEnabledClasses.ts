import { useLoad } from '@/core/api/useLoad';
import { getEnableClassList } from './api';

/** The classes that a school may have. */
export const useEnabledClasses = () => useLoad(['enabled classes'], getEnableClassList);
