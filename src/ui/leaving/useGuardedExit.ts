import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { handleBackKey } from '@/device/backKey';
import { holdHistory } from '@/device/history';
import { useIsCovered } from '../useIsNewest';

/** How many guards each screen has, by its key. */
const guards = new Map<string, number>();

/**
 * Calls `onBack` for every way back out of the screen: the phone's key and swipe, and the browser's button.
 * A form has this from `useUnsavedWork`.
 */
export function useGuardedExit(onBack: () => void, isGuarded = true) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const ask = useEffectEvent(onBack);
  // An open dialog takes the way back itself, also where the form changes beneath it.
  const isAsking = !useIsCovered() && isGuarded;

  // A swipe cannot be asked about, so there is none.
  useEffect(() => {
    if (!isGuarded) return;
    const count = (change: 1 | -1) => {
      const number = (guards.get(key) ?? 0) + change;
      guards.set(key, number);
      navigation.setOptions({ gestureEnabled: number === 0 });
    };
    count(1);
    return () => count(-1);
  }, [navigation, key, isGuarded]);
  useFocusEffect(
    useCallback(() => {
      if (!isAsking) return;
      const releaseKey = handleBackKey(() => ask());
      const releaseHistory = holdHistory(() => ask());
      return () => {
        releaseKey();
        releaseHistory();
      };
    }, [isAsking]),
  );
}
