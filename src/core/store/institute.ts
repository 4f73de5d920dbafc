import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AdminEntry } from '@/core/records/profiles';
import type { StoredFailure } from './newsLists';

export const adminsFetched = createAction<AdminEntry[]>('FETCH_ADMINS_SUCCESS');
export const adminsFailed = createAction('FETCH_ADMINS_FAILURE', (error: StoredFailure) => ({
  payload: undefined,
  error,
}));

export const adminReducer = createReducer<{ data: AdminEntry[]; error: StoredFailure | null }>(
  { data: [], error: null },
  (builder) =>
    builder
      .addCase(adminsFetched, (state, { payload }) => {
        state.data = payload;
        state.error = null;
      })
      .addCase(adminsFailed, (state, { error }) => {
        state.error = error;
      }),
);
