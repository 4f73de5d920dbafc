import { act, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/api/queryClient';
import { pause } from '@/core/pause';
import { press, pressBackKey } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { postFilterData } from '../api';
import { FilterTab } from './FilterTab';
import { type FilterKind, filterKinds } from './filterKinds';

const SAVE = '/recommend/users/apply-filter/';
const userId = 'user-noor';

const save = (kind: FilterKind, titles: string[]) =>
  postFilterData({ create_time: 1, userId, ...filterKinds[kind].toUpdate(titles) });

/** Opens one filter, with the first title already saved. */
async function open(kind: FilterKind, saved: string) {
  const { backend } = await renderScreen('CurrentAffairs', FilterTab, {
    account: 'reader',
    prepare: () => save(kind, [saved]),
  });
  await press('Filter the news');
  await press(`${filterKinds[kind].title}, 1 selected`);
  return {
    ...backend,
    posted: () =>
      backend
        .requestsTo(SAVE)
        .slice(1)
        .map(({ body }) => body),
  };
}

const tick = (title: string) => press(title, 'checkbox');
const closed = () => waitFor(() => expect(screen.queryByText('Filter By')).toBeNull());

test.each([
  ['category', 'categoryFilter', ['Art', 'Travel', 'Science']],
  ['trending', 'trendingFilter', ['Art', 'Travel', 'Science']],
  ['publication', 'publicationFilter', ['Green Compass', 'Young Observer', 'Market & Maker']],
] as const)(
  'the ticks of the %s filter are saved as a whole, counted, and close the drawer',
  async (kind, field, [saved, added, dropped]) => {
    const { posted } = await open(kind, saved);
    await tick(added);
    await tick(dropped);
    await tick(dropped);
    await press('Apply');
    await closed();
    expect(posted()).toEqual([
      { create_time: expect.any(Number), userId, [field]: expect.arrayContaining([saved, added]) },
    ]);
    await press('Filter the news');
    expect(screen.getByRole('button', { name: `${filterKinds[kind].title}, 2 selected` })).toBeOnTheScreen();
  },
);

test('a choice of nothing is not sent; one that was not saved is reported, and closes the drawer too', async () => {
  const { posted, misbehave } = await open('category', 'Art');
  await tick('Art');
  await press('Apply');
  expect(screen.getByText('Please select at least one option')).toBeOnTheScreen();
  expect(posted()).toEqual([]);

  misbehave(SAVE, { reply: { error: 'No' } });
  await tick('Science');
  await press('Apply');
  expect(screen.getByText(/could not be saved/)).toBeOnTheScreen();
  await closed();
});

test('a late answer leaves the ticks set meanwhile', async () => {
  await open('category', 'Art');
  await tick('Travel');
  await save('category', ['Art', 'Science']);
  await act(() => queryClient.refetchQueries({ queryKey: ['news filter', 'category'] }));
  expect(screen.getByRole('checkbox', { name: 'Travel' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Science' })).not.toBeChecked();
});

test('the answer to a filter whose sheet was closed leaves the next sheet open, with its ticks', async () => {
  const { hold } = await open('category', 'Art');
  const answer = hold(SAVE);
  await press('Apply');
  pressBackKey();
  await press(/^Trending/);
  await tick('Travel');
  await answer();
  expect(screen.getByRole('checkbox', { name: 'Travel' })).toBeChecked();
});

test('a filter that is opened again before the answer has the new choice, and the old one when that was not saved', async () => {
  const { hold, misbehave } = await open('category', 'Art');
  misbehave(SAVE, { reply: { error: 'No' } }, 1);
  const answer = hold(SAVE);
  await tick('Science');
  await press('Apply');
  pressBackKey();
  await press('Category, 2 selected');
  // The options do not wait for the save: other pages need them, too.
  await act(() => queryClient.refetchQueries({ queryKey: ['news filter', 'category'] }));
  expect(screen.getByRole('checkbox', { name: 'Science' })).toBeChecked();
  await answer();
  expect(screen.getByRole('checkbox', { name: 'Science' })).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Art' })).toBeChecked();
});

test('a second choice, made before the first is answered, stays', async () => {
  const { hold, misbehave } = await open('category', 'Art');
  const answer = hold(SAVE);
  for (const [title, count] of [
    ['Science', 2],
    ['Travel', 3],
  ] as const) {
    await tick(title);
    await press('Apply');
    pressBackKey();
    await press(`Category, ${count} selected`);
  }
  misbehave(SAVE, { delay: 300 });
  const bothAnswered = answer();
  await pause(150);
  expect(screen.getByRole('checkbox', { name: 'Travel' })).toBeChecked();
  await bothAnswered;
});
