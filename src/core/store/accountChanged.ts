import { createAction, type Reducer } from '@reduxjs/toolkit';

/** Another account has signed in than the one before. */
export const accountChanged = createAction('session/accountChanged');

/** For a slice that holds one user's own data: another account starts from its initial value. */
export function ownedByAccount<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(accountChanged.match(action) ? undefined : state, action);
}
