/** Keeps what has the keyboard's focus; the returned function gives it back. A phone's dialogs do that themselves. */
export const rememberFocus = () => () => {};

/** A phone's screens keep their place for the screen reader themselves. */
export const keepScreenFocus = (_shownScreen: () => string | undefined) => ({ giveBack: () => {}, stop: () => {} });

/** Nothing in the view has a phone's keyboard focus. */
export const focusWithin = (_view: unknown) => {};
