import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { I18nextProvider } from 'react-i18next';
import { client } from '@/core/api/client';
import { i18n } from '@/core/i18n';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { Login } from './Login';

const Stack = createNativeStackNavigator();

const stored = () =>
  Promise.all([
    auth_service.getAuthToken(),
    auth_service.getRefreshToken(),
    auth_service.getUserDetails(),
    auth_service.getPreviousUserDetails(),
  ]);

const account = { userId: '7', customUrl: 'al', email: 'al@school.in', username: 'Al', authToken: 'web store' };
const profile = { customUrl: 'al', facultyList: [], instituteAdminList: [] };

beforeEach(async () => {
  await auth_service.clearData();
  await auth_service.removeAuthToken();
  render(
    <I18nextProvider i18n={i18n}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Login" component={Login} />
          <Stack.Screen name="HomeBase">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </I18nextProvider>,
  );
});

function signIn(body: object, headers: HeadersInit = { authorization: 'refresh' }) {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ statusCode: 200, body }, { headers }));
  fireEvent.changeText(screen.getByLabelText('Enter Your Phone Number/Email'), 'al@school.in');
  fireEvent.changeText(screen.getByLabelText('Enter Your Password'), 'Riverbend1');
  fireEvent.press(screen.getByRole('button', { name: 'SIGN IN' }));
}

const atHome = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('HomeBase'));

test('a reply without a refresh token signs nobody in', async () => {
  signIn({ ...account, emailVerified: true }, {});
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeTruthy();
  expect(await stored()).toEqual([null, null, null, null]);
});

test('an account that is not verified is signed in by its code', async () => {
  const request = jest.spyOn(client, 'request').mockResolvedValue({ data: { message: 'Success!' } });
  signIn({ ...account, transactionId: 'sent' });
  fireEvent.changeText(await screen.findByLabelText('Code of 4 digits'), '1234');
  // Who stops here leaves nothing to the next.
  expect(await stored()).toEqual([null, null, null, null]);

  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await atHome();
  expect(request.mock.calls[0]?.[0].data).toEqual({ otp: '1234', transactionId: 'sent' });
  const user = { userId: '7', customUrl: 'al', email: 'al@school.in', name: 'Al', type: 'INDIVIDUAL' };
  expect(await stored()).toEqual(['web store', 'refresh', user, null]);
});

test.each([
  ['the default student', { ...profile, studentList: [{ userId: '1' }, { userId: '2', defaultProfile: true }] }, '2'],
  ['the first student when none is the default', { ...profile, studentList: [{ userId: '1' }, { userId: '2' }] }, '1'],
  ['the reader beside a faculty profile', { ...profile, facultyList: [{}], studentList: [{ userId: '1' }] }, '7'],
  ['the reader without a full answer', { studentList: [{ userId: '1' }] }, '7'],
  ['the reader without students', { ...profile, studentList: null }, '7'],
])('the account starts as %s', async (_, body, userId) => {
  jest.spyOn(client, 'request').mockResolvedValue({ data: { body } });
  signIn({ ...account, emailVerified: true });
  await atHome();
  const [, , user, previousUser] = await stored();
  expect(user).toMatchObject({ userId, type: userId === '7' ? 'INDIVIDUAL' : 'CANDIDATE' });
  expect(previousUser).toEqual(userId === '7' ? null : body);
});
