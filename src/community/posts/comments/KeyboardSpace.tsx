import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { moderateScale } from '@/core/theme';

/** Room at the end of a page, so that its last field can be scrolled above a phone's keyboard. */
export function KeyboardSpace() {
  const [shown, setShown] = useState(false);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return <View style={{ height: moderateScale(shown ? 250 : 100) }} />;
}
