import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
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
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  );
  const { result } = renderHook(() => useCategoryNews('Science', '7'), { wrapper });

  await waitFor(() => expect(result.current.articles).toHaveLength(1));
  expect(asked).toEqual([expect.stringContaining(`category=Science&publishers=${expected}&`)]);
});
