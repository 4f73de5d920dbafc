import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { client } from '@/core/api/client';
import { TIME_LIMIT } from '@/core/constants';
import { StudentLogin } from './StudentLogin';

const Stack = createNativeStackNavigator();

const params = { institudeId: 'school', institudeName: 'Green Valley School' };

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const found = (body: string) => ({ data: { status: '200 OK', body } });
const unknown = { response: { status: 404, data: { status: '404 NOT_FOUND' } } };

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ statusCode: 401 }, { status: 401 }));
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="studentLogin" component={StudentLogin} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

async function signIn() {
  type('Password', 'Riverbend1');
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
  await screen.findByText('Please enter valid password');
  return JSON.parse(String(jest.mocked(fetch).mock.lastCall?.[1]?.body));
}

test('a late lookup changes nothing, and a failed one keeps the id that is known', async () => {
  let answerLate = (_: object) => {};
  jest
    .spyOn(client, 'request')
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce(found('ZEN2'))
    .mockRejectedValueOnce(new Error('Network Error'));
  type('Candidate ID', 'A');
  type('Candidate ID', 'AB ');
  await screen.findByDisplayValue('ZEN2');
  await act(async () => answerLate(found('ZEN1')));

  expect(await signIn()).toMatchObject({ candidateId: 'AB', zentRoviaId: 'ZEN2', instituteId: 'school' });
});

test('an unknown candidate id is still named after the refused sign-in', async () => {
  jest.spyOn(client, 'request').mockRejectedValue(unknown);
  type('Candidate ID', 'A');
  expect(await signIn()).toMatchObject({ zentRoviaId: '' });
  expect(screen.getByText('Please enter valid candidate id')).toBeTruthy();
});

test('a silent backend is waited for once, not for each of the two requests', async () => {
  jest.useFakeTimers();
  const silence = () => new Promise<never>((_, reject) => setTimeout(reject, TIME_LIMIT, new Error('Timeout')));
  jest.spyOn(client, 'request').mockImplementation(silence);
  jest
    .mocked(fetch)
    .mockImplementation((_, request) => new Promise((_, reject) => request?.signal?.addEventListener('abort', reject)));
  type('Candidate ID', 'A');
  type('Password', 'Riverbend1');
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));

  await act(() => jest.advanceTimersByTimeAsync(TIME_LIMIT + 100));
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  jest.useRealTimers();
});
