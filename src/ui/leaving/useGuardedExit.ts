import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { handleBackKey } from '@/device/backKey';
import { holdHistory } from '@/device/history';
import { useIsCovered } from '../useIsNewest';

/**
 * Calls `onBack` for every way back out of the screen: the phone's key and swipe, and the browser's button.
 * A form has this from `useUnsavedWork`.
 */
export function useGuardedExit(onBack: () => void, isGuarded = true) {
  const navigation = useNavigation();
  const ask = useEffectEvent(onBack);
  // An open dialog takes the way back itself, also where the form changes beneath it.
  const isAsking = !useIsCovered() && isGuarded;

  // A swipe cannot be asked about, so there is none.
  useEffect(() => {
    if (!isGuarded) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isGuarded]);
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
