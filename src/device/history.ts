import { holdBackKey } from './backKey';

/** A phone keeps no history beside the router's own screens. */
export const keepHistory = (_onWalk: (step: number) => void) => ({ showStep: (_step: number) => {}, stop: () => {} });

/** While a dialog is open, a phone's back key is for it. */
export const holdHistory = holdBackKey;
