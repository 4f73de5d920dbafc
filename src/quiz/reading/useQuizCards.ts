import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { rememberActor } from '@/core/session/acting';
import { store } from '@/core/store';
import { quizCardRead } from '@/core/store/quizNews';
import { recordCardView } from '../recordCardView';
import { readQuizUserId } from '../useQuizPlayer';
import { cardId, cardsOf, useTodaysQuiz } from '../useTodaysQuiz';
import { type CardPlace, showCard, startReading } from './cardOrder';

/** The card counts as read whatever the service answers. */
async function markRead(id: string, category: string | undefined) {
  const isStillActing = rememberActor();
  await recordCardView({ id, category }, await readQuizUserId());
  // Another profile's quiz may hold the same card.
  if (isStillActing()) store.dispatch(quizCardRead(id));
}

/** The day's articles one at a time: unread ones first, or from the card with the id `wanted`. */
export function useQuizCards(wanted = '') {
  const { cards, ids } = useTodaysQuiz();
  const [place, setPlace] = useState<CardPlace>({ order: [] });

  useFocusEffect(
    useCallback(() => {
      const read = cardsOf(store.getState())
        .filter(({ view }) => view)
        .map(cardId);
      setPlace((former) => (wanted ? showCard(ids, former, wanted) : startReading(ids, (id) => read.includes(id))));
    }, [ids, wanted]),
  );

  const inOrder = place.order.flatMap((id) => cards.find((card) => cardId(card) === id) ?? []);
  const index = inOrder.findIndex((card) => cardId(card) === place.shown);
  const card = inOrder[index];
  const id = card && cardId(card);
  const category = card?.category;

  useEffect(() => {
    if (!id) return;
    markRead(id, category).catch((problem) => console.warn('Article not marked as read:', describeFailure(problem)));
  }, [id, category]);

  const step = (by: 1 | -1) => {
    const next = inOrder[index + by];
    return next && (() => setPlace({ order: place.order, shown: cardId(next) }));
  };

  return {
    cards: inOrder,
    card,
    /** From 1. */
    number: index + 1,
    readCount: cards.filter(({ view }) => view).length,
    /** Missing where there is nothing to go to. */
    handlePrevious: step(-1),
    handleNext: step(1),
  };
}
