import type { push as nativePush } from './push';

/** A browser gets no push messages. */
export const push: typeof nativePush = null;
