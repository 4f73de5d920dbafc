import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getStatsData } from './api';

/** How many take part in a community. */
export const useStatistics = (community: Parameters<typeof getStatsData>[0], options?: LoadOptions) =>
  useLoad(['community statistics', community], () => getStatsData(community), options);
