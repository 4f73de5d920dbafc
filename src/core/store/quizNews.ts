import { createAction, createReducer } from '@reduxjs/toolkit';
import type { QuizSession } from './records';

/** The answer to the request for the day's quiz; one without cards leaves the quiz as it was. */
export const quizSessionFetched = createAction<QuizSession | null>('FETCH_DATA_SUCCESS');
export const resetFetchData = createAction('RESET_DATA');

/** `data` is an empty list after a logout. */
type QuizNewsState = { data: QuizSession | null | [] };

export const QuizNewsreducer = createReducer<QuizNewsState>({ data: null }, (builder) =>
  builder
    .addCase(quizSessionFetched, (state, { payload }) => (Array.isArray(payload?.data) ? { data: payload } : state))
    .addCase(resetFetchData, () => ({ data: [] })),
);
