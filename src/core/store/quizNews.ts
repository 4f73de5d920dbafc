import { createAction, createReducer } from '@reduxjs/toolkit';
import type { QuizSession } from './records';

/** The answer to the request for the day's quiz. */
export const quizSessionFetched = createAction<QuizSession | null>('FETCH_DATA_SUCCESS');
export const resetFetchData = createAction('RESET_DATA');

/** `data` is an empty list after a logout. */
type QuizNewsState = { data: QuizSession | null | [] };

export const QuizNewsreducer = createReducer<QuizNewsState>({ data: null }, (builder) =>
  builder
    .addCase(quizSessionFetched, (_, { payload }) => ({ data: payload }))
    .addCase(resetFetchData, () => ({ data: [] })),
);
