import Constants from 'expo-constants';

/** A browser always shows the phone design, in a phone-wide frame where the window is wider. */
export const deviceInfo = {
  isTablet: false,
  isPad: false,
  model: '',
  appVersion: Constants.expoConfig?.version ?? '',
};

const STORAGE_KEY = 'deviceId';

export async function getUniqueId(): Promise<string> {
  const stored = localStorage.getItem(STORAGE_KEY);
  if (stored) return stored;
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(STORAGE_KEY, id);
  return id;
}
