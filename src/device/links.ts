import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getLaunchLink = () => Linking.getInitialURL();

/** The router hears of every link that reaches the app. */
export const routerFollowsLinks = true;

/** Hears of the links that reach the app while it runs. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
