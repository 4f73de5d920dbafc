import { queryClient } from '@/core/api/queryClient';
import { useLoad } from '@/core/api/useLoad';
import { useTask } from '@/ui/useTask';
import { getCheckAudioEligiblity, postAudioCheck } from '../api';

/** Whether the reader listens to the news. */
export function useListening(userId: string | undefined, onFailure: (reason: string) => void) {
  const key = ['listens to the news', userId];
  const { data, failed, reload } = useLoad(key, () => getCheckAudioEligiblity(userId ?? ''), {
    enabled: Boolean(userId),
  });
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
          queryClient.setQueryData(key, status);
          reload();
        },
      ),
  };
}

export type Listening = ReturnType<typeof useListening>;
