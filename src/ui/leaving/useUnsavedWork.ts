import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { keepPage } from '@/device/keepPage';
import { holdWork } from './unsavedWork';

/**
 * While the caller holds unsaved work, the tabs, links from outside and the browser ask before they leave it.
 * The screen's own way back is for `useGuardedExit`. `onClose` closes a dialog that the work is in.
 */
export function useUnsavedWork(isUnsaved: boolean, onClose?: () => void) {
  const navigation = useNavigation();

  const close = useEffectEvent(() => {
    onClose?.();
    const { index, key } = navigation.getState() ?? { index: 0 };
    if (index > 0) navigation.dispatch({ ...StackActions.popToTop(), target: key });
  });

  useEffect(() => {
    if (!isUnsaved) return;
    const releaseWork = holdWork(() => close());
    const releasePage = keepPage();
    return () => {
      releaseWork();
      releasePage();
    };
  }, [isUnsaved]);
}
