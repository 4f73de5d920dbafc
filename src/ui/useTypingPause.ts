import { useEffect, useEffectEvent } from 'react';

const PAUSE = 500;

/** Calls back once nothing more has been typed for a while. */
export function useTypingPause<Typed>(typed: Typed, onPause: (typed: Typed) => void) {
  const tell = useEffectEvent(onPause);
  useEffect(() => {
    const timer = setTimeout(() => tell(typed), PAUSE);
    return () => clearTimeout(timer);
  }, [typed]);
}
