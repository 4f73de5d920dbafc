import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { CustomUrlProfile } from '@/core/records/profiles';
import type { UserDetails } from '@/core/session';
import { settings } from '@/core/settings';

function locate(address: string) {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

const ownOrigins = [
  settings.WEB_APP_BASE_URL,
  settings.WEB_BASE_URL,
  settings.WEB_STORE_BASE_URL,
  settings.GROUP_WEB_APP_BASE_URL,
  settings.GROUP_WEB_BASE_URL,
].map((address) => new URL(address).origin);

/** Only the platform's own pages are told who is signed in, and only they may command the app. */
export function isOwnPage(address: string) {
  const origin = locate(address)?.origin;
  return origin !== undefined && ownOrigins.includes(origin);
}

/** Keeps advertising hosts, with their subdomains, out of the pages shown inside the app. */
export function mayLoad(address: string) {
  const host = locate(address)?.hostname;
  return !settings.BLOCKED_HOSTS.some((blocked) => host === blocked || host?.endsWith(`.${blocked}`));
}

/** What a page is told about the signed-in user. */
export function sessionMessage(user: UserDetails, { email, userId, id, type, userType }: CustomUrlProfile) {
  return {
    customUrl: user.customUrl || user.candidateCustomUrl,
    email,
    id: userId || id,
    type,
    ...(userType && { userType }),
  };
}

function readCommand(message: string): { path?: unknown; loginType?: unknown } {
  try {
    return Object(JSON.parse(message));
  } catch {
    return {};
  }
}

/** What a page's message makes the app do; `routes` are the names that can be opened from the page's screen. */
export function commandOf(
  message: string,
  { signedIn, routes }: { signedIn: boolean; routes: string[] },
): NavigationAction | 'goToHome' | null {
  const { path, loginType } = readCommand(message);
  if (path === 'home') {
    const home = { screen: 'HomeNavigation', params: { screen: 'Home', pop: true } };
    return CommonActions.navigate('HomeBase', home, { pop: true });
  }
  if (path && typeof path === 'string') {
    if (signedIn) return 'goToHome';
    return routes.includes(path) ? CommonActions.navigate(path, { cards: false }) : null;
  }
  if (loginType && typeof loginType === 'string') {
    return signedIn
      ? StackActions.push('CommonWebview', { url: settings.WEB_APP_BASE_URL + loginType, title: '' })
      : CommonActions.navigate('loginType', { filter: false, header: true });
  }
  return null;
}

const webAppPages = new Map([
  ['Assignment', 'assignment'],
  ['Assessment', 'assessment'],
  ['Category', 'category'],
  ['Curriculum', 'curriculum'],
  ['Candidate', 'candidate'],
  ['Analytics', 'analytics'],
  ['Create Forum', 'forums/create'],
]);

/** The address in the web app that stands for a screen's title. */
export const webAppAddress = (title: string) => settings.WEB_APP_BASE_URL + (webAppPages.get(title) ?? 'faculty');
