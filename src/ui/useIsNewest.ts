import { useLayoutEffect, useState } from 'react';
import { createSharedList } from './createSharedList';

const open = createSharedList<number>();
let opened = 0;

/** Whether the caller was the last to open, among all that are open now; it is open as long as it is drawn. */
export function useIsNewest() {
  // Counted while drawing: of two that open at once, one inside the other, the effects of the inner one come first.
  const [id] = useState(() => ++opened);

  useLayoutEffect(() => {
    open.change((ids) => [...ids, id]);
    return () => open.change((ids) => ids.filter((other) => other !== id));
  }, [id]);

  return open.useValue((ids) => Math.max(...ids) === id);
}

/** Whether any dialog is open. */
export const useIsCovered = () => open.useValue((ids) => ids.length > 0);
