import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { EffectCallback, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { client } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { createStore } from '@/core/store';
import { useCategoryNews } from './useCategoryNews';

jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (visit: EffectCallback) => jest.requireActual('react').useEffect(visit, [visit]),
}));

const publishers = [
  { title: 'Green Compass', userPublication: true },
  { title: 'Young Observer', userPublication: false },
  { title: 'Hilltop Herald', userPublication: true },
];

afterEach(() => queryClient.clear());

function renderCategory() {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  );
  return renderHook(() => useCategoryNews('Science', '7'), { wrapper });
}

test.each([
  ['by the saved publishers', { status: 200, data: publishers }, 'Green Compass,Hilltop Herald'],
  ['by all publishers where the saved ones are not to be had', { error: 'No' }, ''],
])('a category is loaded once, %s', async (_, answer, expected) => {
  const asked: string[] = [];
  jest.spyOn(client, 'request').mockImplementation(async ({ url = '' }) => {
    if (url.includes('publication-category')) return { data: answer };
    asked.push(decodeURIComponent(url));
    return { data: { data: { data: [{ _id: '1' }] } } };
  });
  const { result } = renderCategory();

  await waitFor(() => expect(result.current.articles).toHaveLength(1));
  expect(asked).toEqual([expect.stringContaining(`category=Science&publishers=${expected}&`)]);
});

test('a choice of publishers that fails shows no news of others, and is what "Try again" asks for', async () => {
  let fails = false;
  const request = jest.spyOn(client, 'request').mockImplementation(async ({ url = '' }) => {
    if (url.includes('publication-category')) return { data: { status: 200, data: publishers } };
    return { data: fails ? { error: 'No' } : { data: { data: [{ _id: '1' }] } } };
  });
  const { result } = renderCategory();
  await waitFor(() => expect(result.current.articles).toHaveLength(1));

  fails = true;
  act(() => result.current.narrow(['Young Observer']));
  await waitFor(() => expect(result.current.failed).toBe(true));
  expect(result.current.articles).toEqual([]);

  fails = false;
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.articles).toHaveLength(1));
  expect(request.mock.lastCall?.[0].url).toContain('publishers=Young%20Observer&');
});
