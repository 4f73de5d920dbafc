import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { I18nextProvider } from 'react-i18next';
import { Text } from 'react-native';
import { client } from '@/core/api/client';
import { i18n } from '@/core/i18n';
import { auth_service } from '@/core/session';
import { Signup } from './Signup';

const Stack = createNativeStackNavigator();

const fields = {
  'First Name': 'Asha',
  'Last Name': 'Rao',
  'Phone Number': '9876500001',
  Password: 'Kites4all',
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a registration that is accepted after "Cancel" asks for no code and leaves nothing', async () => {
  let answer = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.spyOn(client, 'request').mockResolvedValue({ data: {} });
  render(
    <I18nextProvider i18n={i18n}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Signup" component={Signup} />
          <Stack.Screen name="Login">{() => <Text>Login form</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </I18nextProvider>,
  );
  for (const [label, text] of Object.entries(fields)) fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent.press(screen.getByRole('checkbox'));
  press('Sign Up');
  press('Cancel');
  await screen.findByText('Login form');

  const reply = { message: 'Success!', body: { userId: '7', authToken: 'web store', transactionId: 'sent' } };
  await act(async () => answer(Response.json(reply, { headers: { authorization: 'refresh' } })));
  expect(screen.queryByLabelText('Code of 4 digits', { includeHiddenElements: true })).toBeNull();
  expect(await auth_service.getAuthToken()).toBeNull();
});
