import { shallowEqual } from 'react-redux';
import { articleId } from '@/core/records/articles';
import type { QuizCard } from '@/core/records/quiz';
import { type RootState, useAppSelector } from '@/core/store';
import { todaysQuiz } from '@/core/store/quizNews';

const noCards: readonly QuizCard[] = [];

export const cardId = (card: QuizCard) => articleId(card) ?? '';
export const cardsOf = ({ quizNews }: RootState) => todaysQuiz(quizNews)?.data ?? noCards;

/** The day's quiz. `ids` are those of its cards: the same list as long as only their marks change. */
export function useTodaysQuiz() {
  const quiz = useAppSelector(({ quizNews }) => todaysQuiz(quizNews));
  const cards = useAppSelector(cardsOf);
  const ids = useAppSelector((state) => cardsOf(state).map(cardId), shallowEqual);
  return { quiz, cards, ids };
}
