import { useId, useLayoutEffect } from 'react';
import { createSharedList } from './createSharedList';

const open = createSharedList<string>();

/** Whether the caller was the last to open, among all that are open now. */
export function useIsNewest(isOpen: boolean) {
  const id = useId();

  useLayoutEffect(() => {
    if (!isOpen) return;
    open.change((ids) => [...ids, id]);
    return () => open.change((ids) => ids.filter((other) => other !== id));
  }, [isOpen, id]);

  return open.useValue((ids) => ids.at(-1) === id);
}

/** Whether any dialog is open. */
export const useIsCovered = () => open.useValue((ids) => ids.length > 0);
