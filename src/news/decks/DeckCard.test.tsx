import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { client } from '@/core/api/client';
import { SnackbarHost } from '@/ui/snackbar';
import { DeckCard } from './DeckCard';
import { PICTURE } from './PictureStrip';

const Stack = createNativeStackNavigator();
const deck = { name: 'good things', Images: ['https://a.example/1', 'https://a.example/2'] };

const app = (
  <>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Decks">{() => <DeckCard data={deck} />}</Stack.Screen>
        <Stack.Screen name="NewsNavigation">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
    <SnackbarHost />
  </>
);

test.each([
  [
    'opens at its first article',
    { status: 200, data: [{ _id: 'a' }, { _id: 'b' }] },
    /"item":{"_id":"a"}.*"page":"deck"/,
  ],
  ['without articles says so', { status: 200, data: [] }, /could not be opened/],
  ['that the service refuses says so', { status: 500, data: [{ _id: 'a' }] }, /could not be opened/],
])('a deck %s', async (_, data, shown) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(client, 'request').mockResolvedValue({ data });
  render(app);
  fireEvent.press(screen.getByRole('button', { name: deck.name }));
  expect(await screen.findByText(shown)).toBeOnTheScreen();
});

test('its pictures come in turn, and the first again after the last', async () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  render(app);
  // Until it is known whether the device wants motion.
  await act(async () => {});
  for (let step = 0; step < 2; step++) await act(() => jest.advanceTimersByTimeAsync(3000));
  const places = scrollTo.mock.calls.map(([place]) => Object(place).x);
  expect(places).toEqual([expect.any(Number), 0]);
  expect(places[0]).toBeGreaterThan(PICTURE.width);
  jest.useRealTimers();
});
