import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { pause } from '@/core/pause';
import { settled } from '@/testing/actions';
import { queryClient } from './queryClient';
import { forgetLaterPages, usePagedLoad } from './usePagedLoad';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

const SIZE = 3;
let stored: string[];
let pages: number[];
let broken: boolean;
let slow: number | undefined;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

async function loadPage(page: number) {
  pages.push(page);
  const start = page * SIZE;
  const items = stored.slice(start, start + SIZE).map((id) => ({ id }));
  await (page === slow ? pause(10) : null);
  if (broken) throw new Error('Offline');
  return { items, isLast: start + SIZE >= stored.length };
}

async function open(topic = 'all') {
  const { result, rerender } = renderHook(
    (name: string) => usePagedLoad<{ id: string }>(['posts', name], loadPage, ({ id }) => id),
    { wrapper, initialProps: topic },
  );
  const later = async (step: () => unknown = () => {}) => {
    await act(async () => void (await step()));
    await settled();
  };
  await later();
  return {
    list: () => result.current,
    shown: () => result.current.items?.map(({ id }) => id).join(''),
    loadMore: () => later(() => result.current.loadMore()),
    reload: () => later(() => result.current.reload()),
    change: (name: string) => later(() => rerender(name)),
    later,
  };
}

afterEach(() => queryClient.clear());
beforeEach(() => {
  stored = [...'abcdefghi'];
  pages = [];
  broken = false;
  slow = undefined;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('pages follow one another, and each item is there once, whatever comes or goes meanwhile', async () => {
  const { shown, loadMore, reload, list, later } = await open();
  await loadMore();
  expect(shown()).toBe('abcdef');

  // Two presses ask once, and a new item moves the others.
  stored.unshift('z');
  await later(() => Promise.all([list().loadMore(), list().loadMore()]));
  expect(shown()).toBe('abcdefgh');
  await reload();
  expect(shown()).toBe('zabcdefgh');
  await loadMore();
  expect(shown()).toBe('zabcdefghi');
  // That was the last page.
  await loadMore();
  expect(pages).toEqual([0, 1, 2, 0, 3]);
});

test.each([0, 1])('no page is lost when the first is read anew meanwhile and page %d comes last', async (page) => {
  const { shown, list, later } = await open();
  slow = page;
  await later(() => Promise.all([list().reload(), list().loadMore()]));
  expect(shown()).toBe('abcdef');
});

test('a page of known items only leads on to the next', async () => {
  const { shown, loadMore } = await open();
  stored.unshift(...'xyz');
  await loadMore();
  expect(shown()).toBe('abcdef');
});

describe('after deletions none is missing', () => {
  async function openTwoPages() {
    const opened = await open();
    await opened.loadMore();
    const hide = (gone: string) =>
      queryClient.setQueryData(['posts', 'all'], (data: { items: { id: string }[] }) => ({
        ...data,
        items: data.items.filter(({ id }) => !gone.includes(id)),
      }));
    const remove = (gone: string) => {
      stored = stored.filter((id) => !gone.includes(id));
      hide(gone);
    };
    return { ...opened, hide, remove };
  }

  test.each([
    ['one', 'b', 'acdefghi'],
    ['more than a page', 'abce', 'dfghi'],
    ['all that were shown', 'abcdef', 'ghi'],
  ])('%s', async (_, gone, left) => {
    const { later, loadMore, shown, remove } = await openTwoPages();
    await later(() => remove(gone));
    await loadMore();
    await loadMore();
    expect(shown()).toBe(left);
  });

  test('also where others have added some: those stand where the backend has them', async () => {
    const { later, loadMore, reload, shown, remove } = await openTwoPages();
    stored.unshift('z');
    await later(() => remove('abcd'));
    await loadMore();
    expect(shown()).toBe('zef');
    await reload();
    await loadMore();
    expect(shown()).toBe('zefghi');
  });

  test('also where the first page is read anew before the list goes on', async () => {
    const { later, loadMore, reload, shown, remove } = await openTwoPages();
    await later(() => remove('b'));
    await reload();
    await loadMore();
    await loadMore();
    expect(shown()).toBe('acdefghi');
  });

  test('also where the next page is read before the app knows of it', async () => {
    const { list, later, loadMore, shown, hide } = await openTwoPages();
    slow = 2;
    stored = [...'acdefghi'];
    await later(() => {
      const loading = list().loadMore();
      hide('b');
      return loading;
    });
    await loadMore();
    expect(shown()).toBe('acdefghi');
  });
});

test('a failed page keeps the list and is asked for again', async () => {
  const { shown, loadMore, list } = await open();
  broken = true;
  await loadMore();
  expect([shown(), list().moreFailed, list().failed]).toEqual(['abc', true, false]);
  broken = false;
  await loadMore();
  expect([shown(), list().moreFailed]).toEqual(['abcdef', false]);
  expect(pages).toEqual([0, 1, 1]);
});

test('a list that no longer joins on to what is known starts anew, as does another key', async () => {
  const { shown, loadMore, reload, change } = await open();
  await loadMore();
  stored = [...'uvwxyabc'];
  await reload();
  expect(shown()).toBe('uvw');
  await change('fun');
  expect(shown()).toBe('uvw');
});

test('what was removed on a later page does not stay for ever', async () => {
  const { shown, loadMore, reload } = await open();
  await loadMore();
  stored = [...'abcdfghi'];
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61 * 60 * 1000);
  await reload();
  await loadMore();
  expect(shown()).toBe('abcdfg');
});

test('where any page may have changed, no later one outlives the next reading, whatever is edited meanwhile', async () => {
  const { shown, loadMore, reload, later } = await open();
  await loadMore();
  stored = [...'abcdxefghi'];
  await reload();
  expect(shown()).toBe('abcdef');

  await later(() => {
    forgetLaterPages(['posts']);
    queryClient.setQueryData(['posts', 'all'], (data: object) => ({ ...data }));
  });
  await reload();
  await loadMore();
  expect(shown()).toBe('abcdxe');
});
