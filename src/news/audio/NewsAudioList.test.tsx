import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { client } from '@/core/api/client';
import type { RouteParams } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { audioQueue } from '@/device/audioQueue';
import type { ClipEvents } from '@/device/createAudioQueue';
import { NewsAudioList } from './NewsAudioList';

let mockEvents: ClipEvents;
jest.mock('@/device/audioQueue', () => {
  const { createAudioQueue } = jest.requireActual('@/device/createAudioQueue');
  const nothing = () => {};
  const player = { open: nothing, play: nothing, pause: nothing, close: nothing, setRate: nothing };
  const connect = (_: unknown, events: ClipEvents) => {
    mockEvents = events;
    return player;
  };
  return { audioQueue: createAudioQueue(connect) };
});
jest.mock('@/device/playClip', () => ({
  playClip(_: string, onStart: () => void) {
    onStart();
    return () => {};
  },
}));

const Stack = createNativeStackNavigator<RouteParams>();
const post = jest.spyOn(client, 'request').mockResolvedValue({ data: {} });
const heard = () => post.mock.calls.map(([{ data }]) => (data as { articleId: string }).articleId).join(' ');

const cards = ['A', 'B', 'C', 'D'].map((_id) => ({ _id, header: _id, view: _id === 'D' }));
const PROMPT = 'You have already read minimum articles.';

function listen(min: number | '') {
  const params = { data: cards, quizData: cards[2], min, quizEligibility: true };
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="newsAudioList" component={NewsAudioList} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  post.mockClear();
});
afterEach(() => jest.useRealTimers());

test('an article counts as heard when the listener stays with it', async () => {
  listen('');
  expect(screen.getByText('03/04')).toBeTruthy();
  await pass(200);
  press('Next article');
  await pass(200);
  press('Next article');
  await pass(400);
  expect(screen.getByText('01/04')).toBeTruthy();
  expect(heard()).toBe('A');
});

test('on a locked phone, where no timer runs, each article counts as it is heard', async () => {
  listen('');
  for (const position of [0.25, 0.5, 0.75]) act(() => mockEvents.onProgress({ position }));
  act(() => mockEvents.onEnd());
  act(() => mockEvents.onProgress({ position: 0.5 }));
  await pass(0);
  expect(heard()).toBe('C D');
});

test('the quiz is offered once, when the minimum is reached', async () => {
  listen(2);
  expect(screen.queryByText(PROMPT)).toBeNull();
  await pass(400);
  expect(screen.getByText(PROMPT)).toBeTruthy();
  expect(audioQueue.getState().playing).toBe(false);

  press('Continue Reading');
  await pass(1000);
  expect(screen.queryByText(PROMPT)).toBeNull();
  expect(audioQueue.getState().playing).toBe(true);

  press('Next article');
  press('Next article');
  await pass(400);
  expect(heard()).toBe('C A');
  expect(screen.queryByText(PROMPT)).toBeNull();
});

test('left alone, the offer goes after nine seconds, and it stays quiet', async () => {
  listen(1);
  expect(screen.getByText(PROMPT)).toBeTruthy();
  await pass(9000);
  expect(screen.queryByText(PROMPT)).toBeNull();
  expect(audioQueue.getState().playing).toBe(false);
});
