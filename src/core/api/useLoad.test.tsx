import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { settled } from '@/testing/actions';
import { queryClient } from './queryClient';
import { useLoad } from './useLoad';
import { usePagedLoad } from './usePagedLoad';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Its clock would hold up the end of a run.
afterAll(() => queryClient.clear());

test('only a load without anything to show has failed; what is old is told apart', async () => {
  let broken = true;
  const load = async () => {
    if (broken) throw new Error('Offline');
    return { items: [{ id: 'a' }], isLast: true };
  };
  const { result } = renderHook(
    () => ({ whole: useLoad(['whole'], load), paged: usePagedLoad(['paged'], load, ({ id }) => id) }),
    { wrapper },
  );
  const state = () => {
    const { whole, paged } = result.current;
    return [whole.data !== undefined, whole.failed, whole.reloadFailed, paged.items !== undefined, paged.failed];
  };
  const reload = async () => {
    await act(async () => void (await Promise.all([result.current.whole.reload(), result.current.paged.reload()])));
    await settled();
  };

  await settled();
  expect(state()).toEqual([false, true, false, false, true]);
  broken = false;
  await reload();
  expect(state()).toEqual([true, false, false, true, false]);
  broken = true;
  await reload();
  expect(state()).toEqual([true, false, true, true, false]);
});
