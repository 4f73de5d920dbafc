import { Keyboard } from 'react-native';

/** Called as a dialog opens: the keyboard of the field beneath it closes, and stays closed afterwards. */
export function rememberFocus() {
  Keyboard.dismiss();
  return () => {};
}

/** A phone's screens keep their place for the screen reader themselves. */
export const keepScreenFocus = (_shownScreen: () => string | undefined) => ({ giveBack: () => {}, stop: () => {} });

/** Nothing in the view has a phone's keyboard focus. */
export const focusWithin = (_view: unknown) => {};
