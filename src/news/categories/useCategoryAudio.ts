import { useLoad } from '@/core/api/useLoad';
import { CategoryWiseNewsAudio } from '../api';

/** The articles of a category that can be listened to; none for visitors. */
export function useCategoryAudio(category: string, userId: string | null) {
  return useLoad(['category audio', category, userId], () => CategoryWiseNewsAudio({ userId, category }), {
    enabled: userId !== null,
  });
}
