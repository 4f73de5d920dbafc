import { queryClient } from '@/core/api/queryClient';
import { useTask } from '@/ui/useTask';
import { postAudioCheck } from '../api';
import { listensKey, useListens } from '../useListens';

/** The reader's setting to listen to the news. */
export function useListening(userId: string | undefined, onFailure: (reason: string) => void) {
  const { data, failed, reload } = useListens(userId);
  const { run } = useTask(onFailure);

  return {
    /** Nothing until it is known. */
    on: data,
    failed: failed && data === undefined,
    reload,
    change: (status: boolean) =>
      run(
        () => postAudioCheck({ userId: userId ?? '', status }),
        () => {
          queryClient.setQueryData(listensKey(userId), status);
          reload();
        },
      ),
  };
}

export type Listening = ReturnType<typeof useListening>;
