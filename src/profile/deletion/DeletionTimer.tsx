import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { type Countdown, formatTimeLeft, timeLeftAt } from './rules';

type DeletionTimerProps = Countdown & {
  /** Not called for a countdown that had already ended when it was heard of. */
  onTimeEnd: () => void;
};

export function DeletionTimer({ timeLeft, since, onTimeEnd }: DeletionTimerProps) {
  const [now, setNow] = useState(Date.now);
  const rest = timeLeftAt(now, { timeLeft, since });
  const running = rest > 0;

  // A phone that slept meanwhile shows the right rest, since only the clock counts.
  useEffect(() => {
    if (!running) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [running]);

  const ended = timeLeft > 0 && !running;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it ends once, whatever is drawn anew meanwhile.
  useEffect(() => {
    if (ended) onTimeEnd();
  }, [ended]);

  return <Text>{formatTimeLeft(rest)}</Text>;
}
