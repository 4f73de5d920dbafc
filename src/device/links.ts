import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getLaunchLink = () => Linking.getInitialURL();

/** A phone shows no address, so the router's own way with links stands. */
export const addressBar = {};

/** A phone keeps no history beside the router's own screens. */
export const forgetHistory = () => {};

/** Hears of the links that reach the app while it runs. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
