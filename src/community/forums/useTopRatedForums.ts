import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getTopRatedDiscussion } from './api';

/** The best forums of a community, or of all. */
export const useTopRatedForums = (request: Parameters<typeof getTopRatedDiscussion>[0], options?: LoadOptions) =>
  useLoad(['top rated forums', request], () => getTopRatedDiscussion(request), options);
