import { type ComponentType, lazy } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { NotLoaded } from './NotLoaded';

function notLoaded(problem: unknown) {
  console.error('Screen not loaded:', describeFailure(problem));
  return NotLoaded;
}

/** A screen whose code is loaded when it is first visited, so that start-up does not grow with their number. */
export const screen = (load: () => Promise<ComponentType>) =>
  Object.assign(
    lazy(async () => ({ default: await load().catch(notLoaded) })),
    {
      /** Gets the code ahead of the visit, which asks again where this fails. */
      fetchCode: () => void load().catch(() => {}),
    },
  );
