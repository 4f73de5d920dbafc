import { useEffect, useEffectEvent, useState } from 'react';
import { keepPage } from '@/device/keepPage';
import { onChangedElsewhere } from '@/device/otherTabs';
import { startStopwatch } from '@/device/stopwatch';
import { useTask } from '@/ui/useTask';
import { handIn } from './handIn';
import { keptAttempts, keyOf } from './keptAttempts';
import type { CandidateOption } from './records';
import { type Attempt, passedOf, secondsOf } from './rules';

/** After the end, the answers are sent again by themselves. */
const PAUSE = 10_000;

/** An attempt from its first question to the end, which comes once: `onEnd` leaves the screen. */
export function useAttempt(opened: Attempt, onEnd: () => void) {
  const [attempt, setAttempt] = useState(opened);
  const [clock] = useState(() => startStopwatch(passedOf(opened)));
  const [isDone, setDone] = useState(false);
  const [failure, setFailure] = useState<string>();
  const { busy, run } = useTask(setFailure);
  const { isOver } = attempt;
  const seconds = secondsOf(attempt.assignmentTime);

  const change = (fields: Partial<Attempt>) => {
    const changed = { ...attempt, ...fields, passed: clock(), savedAt: Date.now() };
    setAttempt(changed);
    keptAttempts.keep(changed);
  };

  const leave = useEffectEvent(onEnd);
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);

  const submit = () =>
    run(async () => {
      await handIn(attempt);
      setDone(true);
    });

  // The clock has started, and goes on if the app is closed now.
  const noteStart = useEffectEvent(() => change({}));
  useEffect(() => noteStart(), []);
  useEffect(() => keepPage(), []);

  // Sends also what could not go out before the end because another request was on its way.
  const submitAgain = useEffectEvent(submit);
  useEffect(() => {
    if (!isOver || busy || isDone) return;
    const timer = setTimeout(() => submitAgain(), failure ? PAUSE : 0);
    return () => clearTimeout(timer);
  }, [isOver, busy, isDone, failure]);

  // The same attempt in another tab of the browser: what is answered there counts here, and it ends in both.
  useEffect(
    () =>
      onChangedElsewhere([keyOf(opened)], async () => {
        const kept = await keptAttempts.find(opened);
        if (kept) setAttempt(kept);
        else setDone(true);
      }),
    [opened],
  );

  return {
    attempt,
    seconds,
    clock,
    /** A request with answers runs. */
    sending: busy,
    failure,
    submit,
    handleSelect(place: number, option: CandidateOption) {
      // The clock on show may be a moment late.
      if (isOver || (seconds > 0 && clock() >= seconds * 1000)) return;
      change({ picks: { ...attempt.picks, [place]: option } });
    },
    handleTimeUp() {
      if (isOver || isDone) return;
      setFailure(undefined);
      change({ isOver: true });
    },
    /** Leaves the attempt for good, with all its answers. */
    async giveUp() {
      await keptAttempts.forget(attempt);
      setDone(true);
    },
  };
}
