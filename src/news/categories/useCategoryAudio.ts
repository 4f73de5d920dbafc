import { dataOf } from '@/core/api/usableReply';
import { useLoad } from '@/core/api/useLoad';
import { CategoryWiseNewsAudio } from '../api';

/** The articles of a category that can be listened to; none for visitors. */
export function useCategoryAudio(category: string, userId: string | null) {
  const { data } = useLoad(
    ['category audio', category, userId],
    async () => dataOf(await CategoryWiseNewsAudio({ userId, category })),
    { enabled: userId !== null },
  );
  return data ?? [];
}
