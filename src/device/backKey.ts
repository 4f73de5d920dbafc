import { BackHandler } from 'react-native';

/** Takes over the phone's back key until the returned function is called; the latest handler is asked first. */
export function handleBackKey(handler: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}
