import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/** The one dialog that is open. The next takes its place, after a pause if there has to be one. */
export function useDialog<Dialog>() {
  const [dialog, setDialog] = useState<Dialog>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const open = useCallback((next?: Dialog, delay = 0) => {
    clearTimeout(timer.current);
    setDialog(delay > 0 ? undefined : next);
    if (delay > 0) timer.current = setTimeout(() => setDialog(next), delay);
  }, []);

  // What is still to open belongs to the screen that is being left.
  useFocusEffect(useCallback(() => () => clearTimeout(timer.current), []));

  return [dialog, open] as const;
}
