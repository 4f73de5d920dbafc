import type { UnknownAction } from '@reduxjs/toolkit';
import { describeFailure } from '@/core/api/describeFailure';
import type { AppDispatch } from '.';
import type { StoredFailure } from './newsLists';

type ListActions<Item> = {
  request?: () => UnknownAction;
  success: (items: Item[]) => UnknownAction;
  failure: (failure: StoredFailure) => UnknownAction;
};

let account = 0;

/** Whatever is still on its way was asked for by another account, and must not reach the next. */
export function dropRunningLoads() {
  account += 1;
}

/** Makes a store action that asks for a list and keeps it. Of several requests only the newest counts. */
export function createLoader<Arguments extends unknown[], Item>(
  ask: (...values: Arguments) => Promise<Item[]>,
  { request, success, failure }: ListActions<Item>,
) {
  let newest = 0;
  return (...values: Arguments) =>
    async (dispatch: AppDispatch) => {
      newest += 1;
      const number = newest;
      const owner = account;
      if (request) dispatch(request());
      const outcome = await ask(...values).then(success, (problem) => failure(describeFailure(problem)));
      if (number === newest && owner === account) dispatch(outcome);
    };
}
