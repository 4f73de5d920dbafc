import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { I18nextProvider } from 'react-i18next';
import { Text } from 'react-native';
import { client } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { i18n } from '@/core/i18n';
import { auth_service } from '@/core/session';
import { Search } from './Search';

const Stack = createNativeStackNavigator();

const app = (
  <I18nextProvider i18n={i18n}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Search" component={Search} />
          <Stack.Screen name="NewsNavigation">
            {({ route, navigation }) => <Text onPress={navigation.goBack}>{JSON.stringify(route.params)}</Text>}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </I18nextProvider>
);

const TOPICS = ['Art', 'Cartoons', 'Earth', 'Artificial intelligence', 'Martial arts', 'Artists'];

/** Remembers searches as the service does, and what it was asked. */
function startService(recent: string[]) {
  const asked: string[] = [];
  jest.spyOn(client, 'request').mockImplementation(async ({ url = '', data: change }) => {
    const data = change as { type: string | null; token: string } | undefined;
    asked.push(url);
    if (data?.type === 'SINGLE') recent = recent.filter((token) => token !== data.token);
    else if (data) recent = [data.token, ...recent];
    return { data: { status: 200, data: url.includes('suggested') ? TOPICS : recent } };
  });
  return { suggestionsAsked: () => asked.filter((url) => url.includes('suggested')) };
}

const field = () => screen.getByLabelText('Search in zentrovia');
const type = (...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(field(), text);
};

beforeEach(async () => {
  jest.useFakeTimers();
  await auth_service.clearData();
  await auth_service.setSessionData({ type: 'INDIVIDUAL', userId: '7' }, 'a token');
});
afterEach(() => jest.useRealTimers());

test('asks once for a text typed in one go, and offers five topics', async () => {
  const { suggestionsAsked } = startService([]);
  render(app);
  expect(await screen.findByText('No Recent Searches')).toBeOnTheScreen();

  type('a', 'ar');
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(screen.getByText('No match found')).toBeOnTheScreen();
  expect(suggestionsAsked()).toEqual([]);

  type('art', 'art&');
  await act(() => jest.advanceTimersByTimeAsync(499));
  expect(suggestionsAsked()).toEqual([]);
  expect(await screen.findByText('Art')).toBeOnTheScreen();
  expect(suggestionsAsked()).toEqual([expect.stringContaining('description=art%26&')]);
  expect(TOPICS.filter((topic) => screen.queryByText(topic))).toEqual(TOPICS.slice(0, 5));
});

test('keeps what was searched for, until it is removed', async () => {
  startService(['Space']);
  render(app);
  fireEvent.press(await screen.findByRole('button', { name: 'Remove Space' }));
  expect(await screen.findByText('No Recent Searches')).toBeOnTheScreen();

  type(' R&D ');
  fireEvent(field(), 'submitEditing');
  fireEvent.press(await screen.findByText(/"title":"R&D"/));
  type('');
  expect(await screen.findByRole('button', { name: 'Remove R&D' })).toBeOnTheScreen();
});
