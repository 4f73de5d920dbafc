import { startTransition, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

/**
 * The value of a control, and what to call when the user changes it. On a phone, a dialog's contents are drawn a moment
 * after their owner: until then the control keeps what the user has entered. With its former value in between the phone
 * would set it back and forth, and lose the word that its keyboard is putting together.
 */
export function useOwnChange<Value>(value: Value, onChange?: (value: Value) => void) {
  const [own, setOwn] = useState<{ value: Value; former: Value }>();

  // Once all is drawn that came of the change: the owner has the last word.
  useLayoutEffect(() => {
    if (own) startTransition(() => setOwn(undefined));
  }, [own]);

  const change = (next: Value) => {
    if (Platform.OS !== 'web') setOwn({ value: next, former: value });
    onChange?.(next);
  };
  return [own && own.former === value ? own.value : value, change] as const;
}
