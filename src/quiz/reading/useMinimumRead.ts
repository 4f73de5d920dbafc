import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Offers the quiz at each visit, and once more when `reached` becomes true. The offer stands while the reader reads on. */
export function useMinimumRead(reached: boolean) {
  const [visible, setVisible] = useState(false);
  const close = useCallback(() => setVisible(false), []);

  useFocusEffect(
    useCallback(() => {
      if (reached) setVisible(true);
    }, [reached]),
  );
  useFocusEffect(useCallback(() => close, [close]));

  return { visible, close };
}
