import { type LoadOptions, useLoad } from '@/core/api/useLoad';
import { getTopRatedPost } from './api';

/** The best posts of the whole community. */
export const useTopRatedPosts = (userId: string | undefined, options?: LoadOptions) =>
  useLoad(['top rated posts', userId], () => getTopRatedPost({ userId, page: 0, size: 10 }), options);
