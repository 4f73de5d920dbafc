/** Keeps what has the keyboard's focus; the returned function gives it back. A phone's dialogs do that themselves. */
export const rememberFocus = () => () => {};
