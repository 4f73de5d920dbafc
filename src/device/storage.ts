import AsyncStorage from '@react-native-async-storage/async-storage';

let closed = false;

/** Key-value texts that stay on the device; in a browser its local storage. */
export const storage = {
  getAllKeys: () => AsyncStorage.getAllKeys(),
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: async (key: string, value: string) => {
    if (!closed) await AsyncStorage.setItem(key, value);
  },
  removeItem: async (key: string) => {
    if (!closed) await AsyncStorage.removeItem(key);
  },
  /** For an app that is about to start anew: whatever it still has under way changes nothing any more. */
  close() {
    closed = true;
  },
};
