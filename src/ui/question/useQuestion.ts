import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { useTask } from '../useTask';

type Question = {
  message: string;
  yesText?: string;
  noText?: string;
  /** What "Yes" asks the backend for; throws when that failed. Sent once, however often "Yes" is pressed. */
  send?: () => Promise<unknown>;
  /** Goes on after "Yes", once that has succeeded. */
  onDone?: () => void;
  onNo?: () => void;
  /** The backend has said that it cannot be, and the user has read why. */
  onRefused?: () => void;
};

const CONFLICT = 409;

/**
 * Asks before something is done, does it, and tells when that failed. `QuestionDialogs` shows it.
 * After a failure the question is still there, to be answered again; a conflict would not go away by that.
 *
 *     const question = useQuestion();
 *     question.ask({ message: 'Are you sure?', send: () => removeAdmin(id), onDone: reload });
 *     <QuestionDialogs question={question} />
 */
export function useQuestion() {
  const [current, setCurrent] = useState<Question>();
  const [failure, setFailure] = useState<{ reason: string; onRead?: () => void }>();
  const { busy, run } = useTask((reason) => setFailure({ reason }));

  return {
    ask: setCurrent,
    current,
    /** The question, or what came of it, is on show. */
    isOpen: current !== undefined || failure !== undefined,
    sending: busy && current?.send !== undefined,
    failure: failure?.reason,
    yes() {
      if (!current) return;
      const { send, onDone, onRefused } = current;
      run(
        () => Promise.resolve(send?.()).then(() => undefined, conflictOf),
        (conflict) => {
          setCurrent(undefined);
          if (conflict) setFailure({ reason: conflict.message || SOMETHING_WENT_WRONG, onRead: onRefused });
          else onDone?.();
        },
      );
    },
    no() {
      setCurrent(undefined);
      current?.onNo?.();
    },
    closeFailure() {
      setFailure(undefined);
      failure?.onRead?.();
    },
  };
}

function conflictOf(problem: unknown) {
  if (problem instanceof Refusal && problem.status === CONFLICT) return problem;
  throw problem;
}

export type QuestionState = ReturnType<typeof useQuestion>;
