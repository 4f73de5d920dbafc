import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { client } from '@/core/api/client';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { InstitutionLogin } from './InstitutionLogin';

const Stack = createNativeStackNavigator();

const app = (
  <Provider store={store}>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="institutionLogin" component={InstitutionLogin} />
        <Stack.Screen name="entry">{() => <Text>Entry</Text>}</Stack.Screen>
        <Stack.Screen name="HomeBase">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

const accepted = (body: object) => ({ reply: { statusCode: 200, body }, status: 200, token: 'a refresh token' });

function signIn() {
  render(app);
  fireEvent.changeText(screen.getByLabelText('Enter your Email ID'), ' office@school.in ');
  fireEvent.changeText(screen.getByLabelText('Enter your Password'), 'Riverbend1');
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
}

beforeEach(() => auth_service.clearData());

test.each([
  ['a complete profile', accepted({ id: '7', profileCompleted: true }), /"screen":"Home"/],
  ['an incomplete profile', accepted({ id: '7' }), /"screen":"InstitudeProfileEdit"/],
  ['no token', { ...accepted({ id: '7' }), token: '' }, 'Something went wrong. Please try again.'],
  ['a refusal', { reply: { statusCode: 401, message: 'Not you' }, status: 401, token: '' }, 'Not you'],
  ['an unexplained refusal', { reply: {}, status: 401, token: '' }, 'Please enter valid password'],
])('the sign-in with %s', async (_, { reply, status, token }, shown) => {
  const headers = { authorization: token };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(reply, { status, headers }));

  signIn();

  expect(await screen.findByText(shown)).toBeTruthy();
  const user = await auth_service.getUserDetails();
  expect(user?.type).toBe(shown instanceof RegExp ? 'INSTITUTE' : undefined);
});

test('a code that was sent after "Cancel" asks for nothing', async () => {
  let answer = (_: object) => {};
  jest.spyOn(client, 'request').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  render(app);
  fireEvent.press(screen.getByRole('button', { name: 'Forgot Password?' }));
  fireEvent.changeText(screen.getByLabelText('Enter Your Email'), 'office@school.in');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  const [, cancelInDialog = screen.root] = screen.getAllByRole('button', { name: 'Cancel' });
  fireEvent.press(cancelInDialog);
  await act(async () => answer({ data: { statusCode: 201, body: { transactionId: 'sent' } } }));
  expect(screen.queryByLabelText('Code of 4 digits')).toBeNull();
});

test('who cancels is not signed in by a late reply', async () => {
  let answer = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  signIn();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await screen.findByText('Entry');

  const { reply, token } = accepted({ id: '7' });
  await act(async () => answer(Response.json(reply, { headers: { authorization: token } })));
  expect(screen.getByText('Entry')).toBeTruthy();
  expect(await auth_service.getUserDetails()).toBeNull();
});
