import { useQueryClient } from '@tanstack/react-query';
import { dataOf } from '@/core/api/usableReply';
import { useLoad } from '@/core/api/useLoad';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { getRecentSearch, postSearchSave } from '../api';

/** What the reader has searched for, newest first. Nothing is kept for visitors. */
export function useRecentSearches() {
  const session = useSession();
  const userId = session && newsReaderId(session);
  const key = ['recent searches', userId];
  const cache = useQueryClient();
  const { data, loading, failed, reload } = useLoad(
    key,
    async () => dataOf(await getRecentSearch(userId ?? null)) ?? [],
    {
      enabled: Boolean(userId),
    },
  );

  const change = async (token: string | null, type: null | 'SINGLE' | 'CLEAR_ALL') => {
    if (!userId) return;
    await postSearchSave({ userId, token, type });
    reload();
  };
  /** Gone at once; the reload brings back what the service did not remove. */
  const keepOnly = (kept: (token: string) => boolean) =>
    cache.setQueryData<string[]>(key, (tokens) => tokens?.filter(kept));

  return {
    searches: data ?? [],
    loading: !session || loading,
    failed,
    reload,
    saveSearch: (token: string) => change(token, null),
    removeSearch(token: string) {
      keepOnly((other) => other !== token);
      return change(token, 'SINGLE');
    },
    clearAllRecent() {
      keepOnly(() => false);
      return change(null, 'CLEAR_ALL');
    },
  };
}
