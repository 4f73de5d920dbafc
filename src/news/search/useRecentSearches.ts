import { useQueryClient } from '@tanstack/react-query';
import { useLoad } from '@/core/api/useLoad';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { showSnackbar } from '@/ui/snackbar';
import { getRecentSearch, postSearchSave } from '../api';

/** What the reader has searched for, newest first. Nothing is kept for visitors. */
export function useRecentSearches() {
  const session = useSession();
  const userId = session && newsReaderId(session);
  const key = ['recent searches', userId];
  const cache = useQueryClient();
  const { data, loading, failed, reload } = useLoad(key, () => getRecentSearch(userId ?? null), {
    enabled: Boolean(userId),
  });

  const save = async (token: string) => {
    if (!userId) return;
    await postSearchSave({ userId, token, type: null }).catch(() => {});
    reload();
  };

  /** Gone at once, and back where the service did not remove them. */
  const remove = async (token: string | null) => {
    if (!userId) return;
    cache.setQueryData<string[]>(key, (tokens) => tokens?.filter((other) => token !== null && other !== token));
    try {
      await postSearchSave({ userId, token, type: token === null ? 'CLEAR_ALL' : 'SINGLE' });
    } catch {
      cache.setQueryData(key, data);
      showSnackbar('Your searches could not be removed. Please try again.', { isFailure: true });
    }
    reload();
  };

  return {
    searches: data ?? [],
    loading: !session || loading,
    failed,
    reload,
    saveSearch: save,
    removeSearch: remove,
    clearAllRecent: () => remove(null),
  };
}
