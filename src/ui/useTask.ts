import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { Refusal } from '@/core/api/refusal';
import { SOMETHING_WENT_WRONG } from '@/core/constants';

export { Refusal };

/**
 * Runs one task at a time: a press while it runs does nothing.
 *
 * A task always runs to its end, but whoever has left the screen hears no more of it: `next`, which goes on with the
 * result, and `onFailure`, which tells the user what went wrong, are for a screen that stayed in front since the press.
 * A dialog that closes calls `drop` for the same.
 */
export function useTask(onFailure: (reason: string) => void) {
  const current = useRef<object>(undefined);
  const [busy, setBusy] = useState(false);

  const drop = useCallback(() => {
    current.current = undefined;
    setBusy(false);
  }, []);
  useFocusEffect(useCallback(() => drop, [drop]));

  const run = async <Result>(task: () => Promise<Result>, next?: (result: Result) => void | Promise<void>) => {
    if (current.current) return;
    const own = {};
    current.current = own;
    const isWanted = () => current.current === own;
    setBusy(true);
    try {
      const result = await task();
      if (isWanted()) await next?.(result);
    } catch (problem) {
      const refused = problem instanceof Refusal;
      if (!refused) console.warn('Broken off:', describeFailure(problem));
      if (isWanted()) onFailure((refused && problem.message) || SOMETHING_WENT_WRONG);
    } finally {
      if (isWanted()) drop();
    }
  };

  return { busy, run, drop };
}
