import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

export const navigationRef = createNavigationContainerRef();

/** Replaces everything by one screen, so that neither the back key nor a browser's back button leads anywhere else. */
export function resetTo<Name extends keyof RootRoutes>(name: Name, params?: RootRoutes[Name]) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ routes: [{ name, params }] });
}

export const resetToLanding = () => resetTo('Landing');
