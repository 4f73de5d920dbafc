import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { Refusal } from '@/core/api/refusal';
import { SOMETHING_WENT_WRONG } from '@/core/constants';

/**
 * Runs one task at a time: a press while it runs does nothing.
 *
 * A task always runs to its end, but a user who is on another screen by then hears no more of it: `next`, which goes on
 * with the result, and `onFailure`, which tells what went wrong, are for a screen that is in front. With `tellsAnywhere`
 * the failure is told all the same: for a snackbar, about something that must not be believed done.
 * `drop` gives the task up for good, as when its dialog closes.
 */
export function useTask(onFailure: (reason: string) => void, { tellsAnywhere = false } = {}) {
  const navigation = useNavigation();
  const current = useRef<object>(undefined);
  const [busy, setBusy] = useState(false);

  const drop = useCallback(() => {
    current.current = undefined;
    setBusy(false);
  }, []);

  const run = async <Result>(task: () => Promise<Result>, next?: (result: Result) => void | Promise<void>) => {
    if (current.current) return;
    const own = {};
    current.current = own;
    const isCurrent = () => current.current === own;
    setBusy(true);
    try {
      const result = await task();
      if (isCurrent() && navigation.isFocused()) await next?.(result);
    } catch (problem) {
      const refused = problem instanceof Refusal;
      if (!refused) console.warn('Broken off:', describeFailure(problem));
      if (isCurrent() && (tellsAnywhere || navigation.isFocused()))
        onFailure((refused && problem.message) || SOMETHING_WENT_WRONG);
    } finally {
      if (isCurrent()) drop();
    }
  };

  return { busy, run, drop };
}
