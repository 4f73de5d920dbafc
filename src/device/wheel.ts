/** Tells of a mouse wheel over a view that shows one page at a time; phones have none. */
export const followWheel = (_view: unknown, _turn: (step: 1 | -1) => void): (() => void) | undefined => undefined;
