import { Linking } from 'react-native';

/** Anything else would be taken for a page of the app's own site. */
export const isWebAddress = (address: string) => /^https?:\/\/[^/]/i.test(address);

/**
 * Opens a web page, mail or phone number outside the app: in a browser, a new tab that knows nothing of this one.
 * False when the address is of another kind, or nothing on the device opens it.
 */
export async function openAddress(address: string) {
  if (!/^(https?|mailto|tel):/i.test(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
