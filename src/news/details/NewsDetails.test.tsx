import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { client } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import type { UserDetails } from '@/core/session';
import { sessionStore } from '@/core/session/sessionStore';
import { createStore } from '@/core/store';
import { NewsDetails } from './NewsDetails';

const Stack = createNativeStackNavigator();
const newsData = ['one', 'two', 'three'].map((_id) => ({ _id, header: `Article ${_id}`, name: 'Young Observer' }));

const request = jest.spyOn(client, 'request');

async function open(user?: UserDetails) {
  if (user) await sessionStore.setSessionData(user, 'token');
  render(
    <NavigationContainer>
      <Provider store={createStore()}>
        <QueryClientProvider client={queryClient}>
          <Stack.Navigator>
            <Stack.Screen name="NewsDetails" component={NewsDetails} initialParams={{ item: newsData[0], newsData }} />
          </Stack.Navigator>
        </QueryClientProvider>
      </Provider>
    </NavigationContainer>,
  );
  // Until the session has been read.
  await act(async () => new Promise(setImmediate));
}

const offered = () =>
  ['Back', 'Save', 'Share', 'Report', 'Start a discussion'].filter((name) => screen.queryByRole('button', { name }));
const sent = () => request.mock.calls.flatMap(([{ data }]) => (data ? [data] : []));

beforeEach(async () => {
  await sessionStore.clearData();
  request.mockReset().mockResolvedValue({ data: { status: 200 } });
});
afterAll(() => queryClient.clear());

test('a visitor may read and share, and nobody asks what else', async () => {
  await open();
  expect(offered()).toEqual(['Back', 'Share']);
  expect(request).not.toHaveBeenCalled();
});

test('an institute may do everything, and a save that was refused leaves no mark', async () => {
  await open({ type: 'INSTITUTE', id: 'school', userId: 'office', adminId: null });
  expect(offered()).toEqual(['Back', 'Save', 'Share', 'Report', 'Start a discussion']);

  request.mockResolvedValueOnce({ data: { status: 500 } });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(offered()).toContain('Save');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(screen.getByRole('button', { name: 'Remove from saved items' })).toBeTruthy();
});

test('a swipe judges the article and brings the next, and one down takes back the last without a word', async () => {
  await open({ type: 'INDIVIDUAL', userId: 'reader' });
  const swipe = async (header: string, actionName: string) =>
    fireEvent(await screen.findByText(header), 'accessibilityAction', { nativeEvent: { actionName } });

  await swipe('Article one', 'left');
  await swipe('Article two', 'down');
  await swipe('Article one', 'down');
  // The deck goes round.
  await swipe('Article three', 'right');
  await screen.findByText('Article one');
  expect(sent()).toMatchObject([
    { articleId: 'one', eventType: 'DISLIKE', userId: 'reader' },
    { articleId: 'three', eventType: 'LIKE', userId: 'reader' },
  ]);
});
