import { useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';

/** Runs one task at a time: a press while it runs does nothing. `onFailure` tells the user of one that breaks off. */
export function useTask(onFailure: () => void) {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (task: () => Promise<void>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task();
    } catch (problem) {
      console.warn('Broken off:', describeFailure(problem));
      onFailure();
    } finally {
      running.current = false;
      setBusy(false);
    }
  };

  return { busy, run };
}
