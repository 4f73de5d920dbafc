import * as SecureStore from 'expo-secure-store';
import { storage } from './storage';

test('a fresh install on an iPhone starts without the tokens that an earlier one left', async () => {
  await SecureStore.setItemAsync('refreshToken', 'of an earlier install');
  const start = () => {
    jest.resetModules();
    jest.doMock('expo-secure-store', () => SecureStore);
    jest.doMock('./storage', () => ({ storage }));
    return require('./secureStorage').secureStorage;
  };
  const first = start();
  expect(await first.getItem('refreshToken')).toBeNull();
  await first.setItem('refreshToken', 'own');
  expect(await start().getItem('refreshToken')).toBe('own');
});
