import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { cardId, useTodaysQuiz } from '../useTodaysQuiz';
import { nothingChosen, tickCard, tickTop, withoutTicks } from './cardChoice';

/** The ticks on the cards that have been read. They go with each visit, and when other cards come. */
export function useCardChoice() {
  const { quiz, cards, ids } = useTodaysQuiz();
  const [choice, setChoice] = useState(nothingChosen);
  const min = quiz?.min_question ?? 0;
  const read = cards.filter(({ view }) => view);

  useFocusEffect(useCallback(() => setChoice((former) => withoutTicks(former, ids)), [ids]));

  return {
    read,
    unread: cards.filter(({ view }) => !view),
    checkedIds: read.map(cardId).filter((id) => choice.checked.includes(id)),
    selectTop: choice.top,
    handleSelectTopTen: () => setChoice(tickTop(choice, read.map(cardId), min)),
    handleItemCheck: (id: string) => setChoice(tickCard(choice, id)),
  };
}
