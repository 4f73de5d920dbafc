import { createAction, type Reducer } from '@reduxjs/toolkit';

type Edit = <Data>(data: Data) => Data;

/** A record has changed; data that do not hold it come back as they are. */
export const dataEdited = createAction<Edit>('store/dataEdited');

/** For every slice: shows a changed record. */
export function withEdits<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) =>
    dataEdited.match(action) && state !== undefined ? action.payload(state) : reducer(state, action);
}
