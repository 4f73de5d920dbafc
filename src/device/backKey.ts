import { BackHandler } from 'react-native';

let dialogHandler: (() => void) | undefined;

/** Takes over the phone's back key until the returned function is called; the latest handler is asked first. */
export function handleBackKey(handler: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    (dialogHandler ?? handler)();
    return true;
  });
  return () => subscription.remove();
}

/** Takes it over for a dialog, also from a screen that opens beneath it. */
export function holdBackKey(handler: () => void) {
  dialogHandler = handler;
  const release = handleBackKey(handler);
  return () => {
    dialogHandler = undefined;
    release();
  };
}
