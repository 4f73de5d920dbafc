import { useCallback, useEffect, useState } from 'react';

const DURATION = 1000;
const TIMES = 5;

/** Shows for a moment that the end of a list is reached; a reader who keeps coming back there has seen it. */
export function useEndMark() {
  const [{ visible }, setMark] = useState({ visible: false, shown: 0 });

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => setMark((mark) => ({ ...mark, visible: false })), DURATION);
    return () => clearTimeout(timer);
  }, [visible]);

  const onEndReached = useCallback(
    () => setMark((mark) => (mark.visible || mark.shown === TIMES ? mark : { visible: true, shown: mark.shown + 1 })),
    [],
  );

  return { endVisible: visible, onEndReached };
}
