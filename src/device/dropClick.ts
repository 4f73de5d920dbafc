/** Keeps a drag from pressing what it began on. A phone does that itself. */
export const dropClick = () => {};
