import { screen } from '@testing-library/react-native';
import { passTime, press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { postFilterData } from '../api';
import { CategoryDetails } from './CategoryDetails';

const NEWS = '/recommend/recommended/get-category-wise-news/';

/** As a reader who has saved one publisher. */
async function open(prepare = (_: Backend) => {}) {
  const { backend } = await renderScreen('CategoryDetails', CategoryDetails, {
    account: 'reader',
    params: { name: 'Science', userId: 'user-noor' },
    async prepare(prepared) {
      await postFilterData({ create_time: 1, userId: 'user-noor', publicationFilter: ['Green Compass'] });
      prepare(prepared);
    },
  });
  return { backend, asked: () => backend.requestsTo(NEWS).map(({ query }) => query.publishers) };
}

/** Of which publishers there are articles on show. */
const shown = () =>
  ['Green Compass', 'Young Observer'].filter((title) => screen.queryAllByText(new RegExp(title)).length > 0);

test('a category is loaded once, by the saved publishers', async () => {
  const { asked } = await open();
  expect(shown()).toEqual(['Green Compass']);
  expect(asked()).toEqual(['Green Compass']);
});

test('a category is loaded by all publishers where the saved ones are not to be had', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { asked } = await open(({ misbehave }) => {
    misbehave('/recommend/recommended/publication-category/', { status: 500 });
    misbehave(NEWS, { status: 500 }, 1);
  });
  await press('Try again');
  expect(shown()).toEqual(['Green Compass', 'Young Observer']);
  expect(asked()).toEqual(['', '']);
});

test('who waits long for the saved publishers gets the news of all, and keeps them when the saved ones fail', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.useFakeTimers();
  let publishers = async () => {};
  const { asked } = await open(({ hold, misbehave }) => {
    misbehave('/recommend/recommended/publication-category/', { status: 500 });
    publishers = hold('/recommend/recommended/publication-category/');
  });
  expect(asked()).toEqual([]);
  await passTime(3000);
  await publishers();
  expect(asked()).toEqual(['']);
});

test('a choice of publishers that fails shows no news of others, and is what "Try again" asks for', async () => {
  const { backend } = await open();
  await press('Filter by publications');
  await press('Green Compass', 'checkbox');
  await press('Young Observer', 'checkbox');
  backend.misbehave(NEWS, { reply: { error: 'No' } }, 1);
  await press('Apply');
  expect(shown()).toEqual([]);
  await press('Try again');
  expect(shown()).toEqual(['Young Observer']);
});
