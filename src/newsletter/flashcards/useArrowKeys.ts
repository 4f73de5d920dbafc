import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusWithin } from '@/device/focus';
import type { CardPlace } from './useCardPlace';

/** Lets a browser's arrow keys lead from card to card and from page to page; for the view around them. */
export function useArrowKeys({ card, page, showCard, showPage }: CardPlace) {
  const view = useRef<View>(null);
  // A step may take away the button that had the focus.
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each step
  useEffect(() => focusWithin(view.current), [card, page]);

  const steps = new Map([
    ['ArrowUp', () => showCard(card - 1)],
    ['ArrowDown', () => showCard(card + 1)],
    ['ArrowLeft', () => showPage(card, page - 1)],
    ['ArrowRight', () => showPage(card, page + 1)],
  ]);

  return {
    ref: view,
    tabIndex: 0 as const,
    'aria-keyshortcuts': [...steps.keys()].join(' '),
    onKeyDown(event: { key: string; preventDefault: () => void }) {
      const step = steps.get(event.key);
      if (!step) return;
      event.preventDefault();
      step();
    },
  };
}
