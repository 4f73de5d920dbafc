import { useCallback } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { getPostEligiblityCheck } from './api';

/** Whether an account may post and comment: not for a time after several reports on what it wrote. */
export function usePostEligibility(userId: string | undefined) {
  const { data, reload } = useLoad(['post eligibility', userId], () => getPostEligiblityCheck({ userId }), {
    enabled: userId !== undefined,
  });

  /** Waits for the backend's answer, and asks again where that failed. Throws when there is none. */
  const mayPost = useCallback(async () => {
    if (data !== undefined) return data;
    const answer = await reload({ cancelRefetch: false, throwOnError: true });
    return answer.data === true;
  }, [data, reload]);

  return { mayPost };
}
