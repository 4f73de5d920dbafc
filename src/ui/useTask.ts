import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { toldReason } from '@/core/api/refusal';
import { NOT_SAVED } from '@/core/constants';
import { sessionStore } from '@/core/session/sessionStore';
import { showFailure } from './snackbar';

export type TaskOptions = {
  /** Says what has failed, to a user who is elsewhere by then; the reason follows. */
  failed?: string;
  /** Nothing is lost where it fails, as with a list that is looked up: who has left by then hears nothing of it. */
  quietOnceLeft?: boolean;
};

/**
 * Runs a user's tasks. A press while one runs does nothing, unless it is `about` something else, as another post of a feed.
 *
 * A task always runs to its end. `next` goes on with the result, but only for a user who is still there: the screen is in
 * front, and nothing has called `drop`, as the closing of a dialog does. Failures are told wherever the user is by then:
 * by `onFailure` there, else by a snackbar.
 */
export function useTask(
  onFailure: (reason: string) => void = showFailure,
  { failed = NOT_SAVED, quietOnceLeft = false }: TaskOptions = {},
) {
  const navigation = useNavigation();
  /** By what they are about. */
  const current = useRef(new Map<string, object>());
  const [busy, setBusy] = useState(false);
  const isDrawn = useRef(true);

  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);

  const drop = useCallback(() => {
    current.current.clear();
    setBusy(false);
  }, []);

  const run = async <Result>(
    task: () => Promise<Result>,
    next?: (result: Result) => void | Promise<void>,
    about = '',
  ) => {
    const tasks = current.current;
    if (tasks.has(about)) return;
    const own = {};
    const session = sessionStore.getSessionNumber();
    const isCurrent = () => tasks.get(about) === own;
    tasks.set(about, own);
    setBusy(true);
    try {
      const result = await task();
      if (isCurrent() && navigation.isFocused()) await next?.(result);
    } catch (problem) {
      const reason = toldReason(problem);
      if (isCurrent() && isDrawn.current && navigation.isFocused()) onFailure(reason);
      else if (!quietOnceLeft && session === sessionStore.getSessionNumber()) showFailure(`${failed} ${reason}`);
    } finally {
      if (isCurrent()) {
        tasks.delete(about);
        setBusy(tasks.size > 0);
      }
    }
  };

  return { busy, run, drop };
}
