import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { storage } from './storage';

const names = ['refreshToken', 'accessToken', 'authToken'] as const;
type SecretName = (typeof names)[number];

/** Once the phone has been unlocked after its start: the news are also listened to on the lock screen. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

const INSTALLED_KEY = 'installed';

/** An iPhone keeps its keychain when the app is removed: a fresh install must not find the tokens of an earlier one. */
async function forgetEarlierInstall() {
  if (Platform.OS !== 'ios' || (await storage.getItem(INSTALLED_KEY))) return;
  for (const name of names) await SecureStore.deleteItemAsync(name);
  await storage.setItem(INSTALLED_KEY, 'yes');
}

let checked: Promise<void> | undefined;

/** Waits for the check of the first start; one that failed is made again. */
function ready() {
  checked ??= forgetEarlierInstall().catch((problem) => {
    checked = undefined;
    throw problem;
  });
  return checked;
}

/** Texts kept in the phone's keychain or keystore. */
export const secureStorage = {
  getItem: (name: SecretName) => ready().then(() => SecureStore.getItemAsync(name)),
  setItem: (name: SecretName, value: string) => ready().then(() => SecureStore.setItemAsync(name, value, options)),
  removeItem: (name: SecretName) => ready().then(() => SecureStore.deleteItemAsync(name)),
};
