import { useEffect } from 'react';
import { keepScreenFocus } from '@/device/focus';
import { navigationRef } from './navigationRef';

function followScreens() {
  const focus = keepScreenFocus(() => navigationRef.getCurrentRoute()?.key);
  const stopListening = navigationRef.addListener('state', focus.giveBack);
  return () => {
    stopListening();
    focus.stop();
  };
}

/** A screen that is returned to has the keyboard's focus where it was. */
export const useFocusReturn = () => useEffect(followScreens, []);
