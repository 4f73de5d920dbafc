jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
// Saves files on a phone; it fails to load without its native part.
jest.mock('react-native-blob-util', () => ({}));
// Tests run as on an iPhone, whose handler hears of no key.
jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});
jest.mock('redux-persist', () => {
  const actual = jest.requireActual('redux-persist');
  // Without the timer that waits for a hanging storage: it would hold up the end of every run.
  const persistReducer = (config: object, reducer: unknown) =>
    actual.persistReducer({ ...config, timeout: 0 }, reducer);
  return { ...actual, persistReducer };
});
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  // On a busy machine an answer may take longer than the second that is usual.
  library.configure({ asyncUtilTimeout: 10_000 });
  // The toolkit loads each part at its first use, which on a fresh clone means to compile it. The modal brings most of
  // them; here it comes before the clock of the first test starts.
  require('react-native').Modal;
  return library;
});

// The app's notes to the developer. Warnings and errors fail a test that does not expect them: see jest.console.ts.
jest.spyOn(console, 'log').mockImplementation(() => {});
