/** Keeps a drag from pressing what it began on. A phone does that itself. */
export const dropClick = () => {};

/** The second half of a double press is not for what comes to light where something closes. */
export const dropRepeatedClick = () => {};
