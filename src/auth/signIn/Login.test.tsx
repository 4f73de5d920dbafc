import { fireEvent, screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { Login } from './Login';

const stored = () =>
  Promise.all([
    auth_service.getAuthToken(),
    auth_service.getRefreshToken(),
    auth_service.getUserDetails(),
    auth_service.getPreviousUserDetails(),
  ]);
const NOTHING = [null, null, null, null];
const REFRESH_TOKEN = expect.stringMatching(/^[\da-f-]{36}$/);

async function signIn(email: string, prepare?: (backend: Backend) => void) {
  const app = await renderScreen('Login', Login, { prepare });
  fireEvent.changeText(screen.getByLabelText('Enter Your Phone Number/Email'), email);
  fireEvent.changeText(screen.getByLabelText('Enter Your Password'), 'Riverbend1');
  await press('SIGN IN');
  return app;
}

test('a reply without a refresh token signs nobody in', async () => {
  const body = { userId: '7', emailVerified: true, authToken: 'web store' };
  await signIn('noor@riverbend.example', ({ misbehave }) =>
    misbehave('/individual/login', { reply: { statusCode: 200, body } }),
  );
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
  expect(await stored()).toEqual(NOTHING);
});

test('an account that is not verified is signed in by its code', async () => {
  const { backend, route } = await signIn('pavel@riverbend.example');
  // Who stops here leaves nothing to the next.
  expect(await stored()).toEqual(NOTHING);

  fireEvent.changeText(screen.getByLabelText('Code of 4 digits'), backend.messages[0]?.text);
  await press('Continue');
  expect(route().name).toBe('HomeBase');
  const user = {
    userId: 'user-pavel',
    customUrl: 'pavel-novak',
    email: 'pavel@riverbend.example',
    name: 'Pavel Novak',
    type: 'INDIVIDUAL',
  };
  expect(await stored()).toEqual(['demo-web-store-token', REFRESH_TOKEN, user, null]);
});

test.each([
  ['a reader', 'noor', { userId: 'user-noor', type: 'INDIVIDUAL' }, null],
  ['a parent as the default student', 'helena', { userId: 'user-mira', type: 'CANDIDATE' }, { userId: 'user-helena' }],
])('%s starts at home', async (_, name, user, previousUser) => {
  const { route } = await signIn(`${name}@riverbend.example`);
  expect(route().name).toBe('HomeBase');
  const account = previousUser && expect.objectContaining(previousUser);
  expect(await stored()).toEqual(['demo-web-store-token', REFRESH_TOKEN, expect.objectContaining(user), account]);
});

test('a profile that comes after the next sign-in changes nothing of it', async () => {
  let profile = async () => {};
  const { route } = await signIn('helena@riverbend.example', ({ hold }) => {
    profile = hold('/individual/get-by-customurl');
  });
  await auth_service.setSessionData({ userId: 'institute', type: 'INSTITUTE' }, 'refresh');
  await profile();
  expect(await stored()).toEqual([null, 'refresh', { userId: 'institute', type: 'INSTITUTE' }, null]);
  expect(route().name).toBe('Login');
});
