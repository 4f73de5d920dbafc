/** A phone keeps no history beside the router's own screens. */
export const keepHistory = (_onWalk: (step: number) => void) => ({ showStep: (_step: number) => {}, stop: () => {} });

/** A phone tells its dialogs itself of the back key. */
export const holdHistory = (_onBack: () => void) => () => {};
