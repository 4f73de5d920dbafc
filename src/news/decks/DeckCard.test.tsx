import { screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { passTime, press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { DeckCard } from './DeckCard';
import { PICTURE } from './PictureStrip';

const deck = { name: 'Animals around us', Images: ['https://a.example/1', 'https://a.example/2'] };
const Deck = () => <DeckCard data={deck} />;

test('a deck opens at its first article', async () => {
  const { route } = await renderScreen('Decks', Deck);
  await press(deck.name);
  const { name, params } = route();
  expect(name).toBe('NewsDetails');
  expect(params).toMatchObject({ page: 'deck', newsData: expect.arrayContaining([Object(params).item]) });
  expect(Object(params).newsData[0]).toBe(Object(params).item);
});

test.each([
  ['without articles', { status: 200, data: [] }],
  ['that the service refuses', { status: 500, data: [{ _id: 'a' }] }],
])('a deck %s says so', async (_, reply) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { route } = await renderScreen('Decks', Deck, {
    prepare: ({ misbehave }) => misbehave('/recommend/users/news-deck-category-details', { reply }),
  });
  await press(deck.name);
  expect(screen.getByText(/could not be opened/)).toBeOnTheScreen();
  expect(route().name).toBe('Decks');
});

test('its pictures come in turn, and the first again after the last', async () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  await renderScreen('Decks', Deck);
  await passTime(3000);
  await passTime(3000);
  const places = scrollTo.mock.calls.map(([place]) => Object(place).x);
  expect(places).toEqual([expect.any(Number), 0]);
  expect(places[0]).toBeGreaterThan(PICTURE.width);
});
