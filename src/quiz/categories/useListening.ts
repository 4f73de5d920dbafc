import { queryClient } from '@/core/api/queryClient';
import { useSwitched } from '@/ui/form/useSwitched';
import { postAudioCheck } from '../api';
import { listensKey, useListens } from '../useListens';

/** The reader's setting to listen to the news. */
export function useListening(userId: string | undefined) {
  const { data, failed, reload } = useListens(userId);
  const { on, change } = useSwitched(`listening of ${userId}`, data ?? false, async (status) => {
    await postAudioCheck({ userId: userId ?? '', status });
    queryClient.setQueryData(listensKey(userId), status);
    reload();
  });

  return {
    /** Nothing until it is known. */
    on: data === undefined ? undefined : on,
    failed,
    reload,
    change,
  };
}

export type Listening = ReturnType<typeof useListening>;
