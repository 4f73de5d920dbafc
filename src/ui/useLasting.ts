import { useEffect, useState } from 'react';

/** Whether something has gone on for a moment: what is over sooner would only flicker. */
export function useLasting(active: boolean, milliseconds = 700) {
  const [lasting, setLasting] = useState(false);

  useEffect(() => {
    if (!active) return;
    const timer = setTimeout(() => setLasting(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setLasting(false);
    };
  }, [active, milliseconds]);

  return lasting;
}
