import { useEffect, useState } from 'react';

/** A message, or a record of messages, that empties itself. Each new value gets the full time; `Infinity` keeps it. */
export function useExpiring<Value>(initial: Value, milliseconds = 5000) {
  const [empty] = useState(initial);
  const [value, setValue] = useState(initial);

  useEffect(() => {
    if (value === empty || milliseconds === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(() => setValue(empty), milliseconds);
    return () => clearTimeout(timer);
  }, [value, empty, milliseconds]);

  return [value, setValue] as const;
}
