import { createAction, createReducer } from '@reduxjs/toolkit';
import { articleId } from '@/core/records/articles';
import type { QuizSession } from '@/core/records/quiz';

/** The answer to the request for the day's quiz; one without cards leaves the quiz as it was. */
export const quizSessionFetched = createAction<QuizSession | null>('FETCH_DATA_SUCCESS');
export const resetFetchData = createAction('RESET_DATA');
/** The reader has seen the card with this id. */
export const quizCardRead = createAction<string>('quiz/cardRead');

/** `data` is an empty list after a logout. */
type QuizNewsState = { data: QuizSession | null | [] };

/** The day's quiz; null when there is none. */
export const todaysQuiz = ({ data }: QuizNewsState) => (Array.isArray(data) ? null : data);

/** A card stays read throughout a quiz: what was asked for before the reader saw it does not know of that. */
function withReadCards(quiz: QuizSession, former: QuizSession | null): QuizSession {
  if (former?.session_id !== quiz.session_id) return quiz;
  const read = new Set(former?.data.filter(({ view }) => view).map(articleId));
  return { ...quiz, data: quiz.data.map((card) => (read.has(articleId(card)) ? { ...card, view: true } : card)) };
}

export const QuizNewsreducer = createReducer<QuizNewsState>({ data: null }, (builder) =>
  builder
    .addCase(quizSessionFetched, (state, { payload }) =>
      payload && Array.isArray(payload.data) ? { data: withReadCards(payload, todaysQuiz(state)) } : state,
    )
    .addCase(quizCardRead, (state, { payload }) => {
      const card = todaysQuiz(state)?.data.find((each) => articleId(each) === payload);
      if (card) card.view = true;
    })
    .addCase(resetFetchData, () => ({ data: [] })),
);
