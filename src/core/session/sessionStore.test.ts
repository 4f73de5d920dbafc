import { secureStorage } from '@/device/secureStorage';
import { storage } from '@/device/storage';
import { sessionStore } from './sessionStore';

const user = { userId: '7' };

beforeEach(() => sessionStore.clearData());

test('nobody sees a sign-in half done', async () => {
  const signIn = sessionStore.setSessionData(user, 'refresh');
  expect(await sessionStore.isAuthenticated()).toBe(true);
  await signIn;
  expect(await sessionStore.getUserDetails()).toEqual(user);
});

test('a sign-in that could not be stored leaves nobody signed in', async () => {
  await sessionStore.setSessionData(user, 'refresh');
  jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('Keychain locked'));
  await expect(sessionStore.setSessionData({ userId: '8' }, 'other')).rejects.toThrow('Keychain locked');
  expect(await sessionStore.isAuthenticated()).toBe(false);
  expect(await sessionStore.getUserDetails()).toBeNull();
});

test('a refresh token without a user is no session, and is kept', async () => {
  await sessionStore.setRefreshToken('refresh');
  expect(await sessionStore.isAuthenticated()).toBe(false);
  expect(await sessionStore.getRefreshToken()).toBe('refresh');
});

test('a damaged record counts as none', async () => {
  await storage.setItem('previousUserData', '{"userId":');
  expect(await sessionStore.getPreviousUserDetails()).toBeNull();
});

test('the end of a session keeps what is not its own', async () => {
  await sessionStore.setSessionData(user, 'refresh');
  await sessionStore.keepAccessToken('access', 'refresh');
  await sessionStore.setPreviousUserData({ userId: '1' });
  await sessionStore.setSessionId('quiz');
  await sessionStore.setAuthToken('web store');
  await sessionStore.setActiveAssessStatus({ open: true });
  await storage.setItem('root/latest', 'stored');
  await sessionStore.clearData();

  expect(
    await Promise.all([
      sessionStore.getUserDetails(),
      sessionStore.getRefreshToken(),
      sessionStore.getAccessToken(),
      sessionStore.getPreviousUserDetails(),
      sessionStore.getSessionId(),
    ]),
  ).toEqual([null, null, null, null, null]);
  expect(await sessionStore.getAuthToken()).toBe('web store');
  expect(await sessionStore.getActiveAssessStatus()).toEqual({ open: true });
  expect(await storage.getItem('root/latest')).toBe('stored');
});
