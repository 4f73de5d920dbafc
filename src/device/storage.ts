import AsyncStorage from '@react-native-async-storage/async-storage';

/** Key-value texts that stay on the device; in a browser its local storage. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
