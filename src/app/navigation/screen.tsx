import { type ComponentType, lazy } from 'react';

/** A screen whose code is loaded when it is first visited, so that start-up does not grow with their number. */
export const screen = (load: () => Promise<ComponentType>) => lazy(async () => ({ default: await load() }));

export const notBuiltYet = screen(() => import('./NotBuiltYet').then((module) => module.NotBuiltYet));
