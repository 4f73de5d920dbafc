import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { keepPage } from '@/device/keepPage';
import { askToLeave, holdWork } from './unsavedWork';
import { useGuardedExit } from './useGuardedExit';

type WorkOptions = {
  /** Closes the dialog that the work is in, which has its own way back. */
  onClose?: () => void;
  /** The way back leaves at once, or by a question of the screen's own. */
  isBackFree?: boolean;
};

/**
 * While the caller holds unsaved work, every way out asks first: the tabs, links from outside and a browser's page, the
 * phone's and the browser's way back, and the buttons of the screen's header.
 */
export function useUnsavedWork(isUnsaved: boolean, { onClose, isBackFree = Boolean(onClose) }: WorkOptions = {}) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const screen = isBackFree ? undefined : key;
  useGuardedExit(() => askToLeave(navigation.goBack), isUnsaved && !isBackFree);

  const close = useEffectEvent(() => {
    onClose?.();
    const { index, key: stack } = navigation.getState() ?? { index: 0 };
    if (index > 0) navigation.dispatch({ ...StackActions.popToTop(), target: stack });
  });

  useEffect(() => {
    if (!isUnsaved) return;
    const releaseWork = holdWork({ close: () => close(), screen });
    const releasePage = keepPage();
    return () => {
      releaseWork();
      releasePage();
    };
  }, [isUnsaved, screen]);
}
