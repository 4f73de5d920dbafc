import { createNavigationContainerRef } from '@react-navigation/native';
import { forgetHistory } from '@/device/links';
import type { RouteName } from './routes';

export const navigationRef = createNavigationContainerRef();

/** Replaces everything by one screen, so that neither the back key nor a browser's back button leads anywhere else. */
export function resetTo(route: RouteName) {
  if (!navigationRef.isReady()) return;
  forgetHistory();
  navigationRef.resetRoot({ routes: [{ name: route }] });
}

export const resetToLanding = () => resetTo('Landing');
