import { createAction, type Reducer } from '@reduxjs/toolkit';

/** Another account has signed in than the one before. */
export const accountChanged = createAction('session/accountChanged');

/** The account acts as another of its profiles. */
export const actorChanged = createAction('session/actorChanged');

/** For a slice that holds an account's own data, whichever profile acts: another account starts from its initial value. */
export function ownedByAccount<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(accountChanged.match(action) ? undefined : state, action);
}

/** For a slice that holds what one profile has loaded: nor does another profile of the same account see it. */
export function ownedByActor<State>(reducer: Reducer<State>): Reducer<State> {
  return ownedByAccount((state, action) => reducer(actorChanged.match(action) ? undefined : state, action));
}

/** Something in the loaded data cannot be drawn: all that the backend can send again goes. */
export const loadedDataDropped = createAction('store/loadedDataDropped');

/** For a slice that screens load anew at each visit. */
export function droppable<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(loadedDataDropped.match(action) ? undefined : state, action);
}
