import { getActionFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { settings } from '@/core/settings';
import { getLaunchLink, routerFollowsLinks } from '@/device/links';
import { navigationRef } from './navigationRef';
import type { RouteParams } from './routes';

const withoutClosingSlash = (address: string) => address.replace(/\/$/, '');

const prefixes = [
  withoutClosingSlash(settings.WEB_APP_BASE_URL),
  withoutClosingSlash(settings.WEB_BASE_URL),
  withoutClosingSlash(settings.GROUP_WEB_APP_BASE_URL),
  withoutClosingSlash(settings.GROUP_WEB_BASE_URL),
  'zentrovia://',
];
const config = { screens: { Flashcards: 'flash-cards/:slug' } } as const;

export const DeepLinkConfig: LinkingOptions<RouteParams> = {
  enabled: routerFollowsLinks,
  prefixes,
  config,
  // The splash screen decides first where the app starts; then it calls openLaunchLink.
  getInitialURL: () => null,
};

/** The action that opens a link's screen; none for a link that names no screen of the app. */
export function actionOfLink(link: string) {
  const prefix = prefixes.find((start) => link.startsWith(start));
  const state = prefix === undefined ? undefined : getStateFromPath(link.slice(prefix.length), config);
  return state && getActionFromState(state, config);
}

export async function openLaunchLink() {
  const link = await getLaunchLink();
  const action = link ? actionOfLink(link) : undefined;
  if (action && navigationRef.isReady()) navigationRef.dispatch(action);
}
