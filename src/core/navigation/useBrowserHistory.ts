import type { NavigationState, ParamListBase, TabNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { keepHistory } from '@/device/history';
import { navigationRef } from './navigationRef';

const isTabs = (state: NavigationState): state is TabNavigationState<ParamListBase> => state.type === 'tab';

/** The screens that going back shows one after another, the present one last. */
function trailOf(state: NavigationState): string[] {
  const { routes, index } = state;
  const visited = isTabs(state)
    ? state.history.flatMap(({ key }) => routes.filter((route) => route.key === key))
    : routes.slice(0, index + 1);
  // A navigator that has not been drawn yet stands for its screens.
  return visited.flatMap((route) => (route.state?.stale === false ? trailOf(route.state) : [route.key]));
}

/** Lets the browser's buttons lead where the app's own do: to no screen that was left, whichever way. */
function followApp() {
  /** What each entry of the browser's history shows; those after the present one are for its forward button. */
  const entries: { screen: string; state: NavigationState }[] = [];
  let present = -1;

  function record() {
    const state = navigationRef.getRootState();
    if (!state) return;
    const trail = trailOf(state);
    const screen = trail.pop() ?? '';
    while (present >= 0 && !trail.includes(entries[present]?.screen ?? '')) present--;
    // A link can open a screen with others beneath it.
    if (present < 0 && trail.length > 0) {
      entries.splice(0, entries.length, ...trail.map((beneath) => ({ screen: beneath, state })));
      present = trail.length - 1;
    }
    present++;
    // What lies ahead was opened from the screen that had this place.
    if (entries[present]?.screen !== screen) entries.length = present;
    entries[present] = { screen, state };
    browser.showStep(present);
  }

  const browser = keepHistory((step) => {
    const entry = entries[step];
    if (entry && step > present) {
      navigationRef.resetRoot(entry.state);
      present = step;
    }
    const isShown = () => navigationRef.getCurrentRoute()?.key === entry?.screen;
    while (step < present && !isShown() && navigationRef.canGoBack()) navigationRef.goBack();
    record();
  });

  const stopListening = navigationRef.addListener('state', record);
  return () => {
    stopListening();
    browser.stop();
  };
}

export const useBrowserHistory = () => useEffect(() => (Platform.OS === 'web' ? followApp() : undefined), []);
