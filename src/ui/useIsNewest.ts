import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

let open: string[] = [];
const listeners = new Set<() => void>();

function change(next: string[]) {
  open = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the caller was the last to open, among all that are open now. */
export function useIsNewest(isOpen: boolean) {
  const id = useId();

  useLayoutEffect(() => {
    if (!isOpen) return;
    change([...open, id]);
    return () => change(open.filter((other) => other !== id));
  }, [isOpen, id]);

  return useSyncExternalStore(subscribe, () => open.at(-1) === id);
}
