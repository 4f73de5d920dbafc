import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';

type List = Pick<FlashListRef<unknown>, 'getLayout' | 'getAbsoluteLastScrollOffset' | 'scrollToOffset'>;

/** Leaves a card where it was pressed while one above it closes. */
export function useStillCard() {
  const follow = useRef<() => void>(undefined);

  return {
    hold(list: List, index: number) {
      const top = () => list.getLayout(index)?.y ?? 0;
      const before = top();
      const offset = list.getAbsoluteLastScrollOffset();
      follow.current = () => {
        const moved = top() - before;
        if (moved === 0) return;
        follow.current = undefined;
        list.scrollToOffset({ offset: offset + moved, animated: false });
      };
    },
    /** For the list, which has measured its cards anew by then. */
    onCommitLayoutEffect: () => follow.current?.(),
  };
}
