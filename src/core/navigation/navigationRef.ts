import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName } from './routes';

export const navigationRef = createNavigationContainerRef();

/** Replaces everything by one screen, so that the back key leads nowhere else. */
export function resetTo(route: RouteName) {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: route }] });
}

export const resetToLanding = () => resetTo('Landing');
