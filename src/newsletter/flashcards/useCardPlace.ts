import { useState } from 'react';
import type { FlashCard } from '@/core/navigation/routes';

/**
 * Which page of which card is on show; a step to where there is none does nothing.
 * Each step pauses the video, and each card begins on its first page.
 */
export function useCardPlace(cards: readonly FlashCard[], firstCard: number) {
  const [place, setPlace] = useState({ card: firstCard, page: 0, playing: false });

  return {
    ...place,
    showCard(card: number) {
      if (cards[card]) setPlace({ card, page: 0, playing: false });
    },
    /** A swipe may end after the next card has come. */
    showPage(card: number, page: number) {
      if (cards[card]?.attachmentList[page])
        setPlace((known) => (known.card === card ? { card, page, playing: false } : known));
    },
    play: (playing: boolean) => setPlace((known) => ({ ...known, playing })),
  };
}

export type CardPlace = ReturnType<typeof useCardPlace>;
