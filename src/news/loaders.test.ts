/*
 * Runs the news loaders against the store and a test backend whose replies can be held back,
 * replaced or cut off. The cases check what a slice keeps after a failure, which of two
 * overlapping requests counts, and what becomes of a reply when the account changes meanwhile.
 */
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { setSelectedCategory } from '@/core/store/categoryWise';
import { connectBackend } from '@/testing/connectBackend';
import { fetchCategoryNews, latestdData, savedItemData } from './loaders';

const CATEGORY_NEWS = '/recommend/recommended/get-category-wise-news/';
const science = { userId: null, category: 'Science' };

// Some cases make requests fail on purpose; the stub keeps warnings out of the test output.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

// The list from the first reply is compared again after the disconnection: the failed request may
// set the error, but must leave the articles and the selected category alone.
test('a reply fills the list, no reply keeps it and says so', async () => {
  const { disconnect } = await connectBackend();
  store.dispatch(setSelectedCategory('Science'));
  await store.dispatch(fetchCategoryNews(science));
  const { data } = store.getState().categoryWise;
  expect(data[0]).toMatchObject({ category: 'SCIENCE' });

  disconnect();
  await store.dispatch(fetchCategoryNews(science));
  expect(store.getState().categoryWise).toMatchObject({
    data,
    loading: false,
    error: 'Failed to fetch category news.',
    selectedCategory: 'Science',
  });
});

// Here `data` is the array itself, not an object with the array inside; the loader has to accept
// both shapes.
test('the articles of a category may lie one level higher', async () => {
  const { misbehave } = await connectBackend();
  misbehave(CATEGORY_NEWS, { reply: { status: 200, data: [{ _id: 'comet', header: 'A comet' }] } });
  await store.dispatch(fetchCategoryNews(science));
  expect(store.getState().categoryWise.data).toMatchObject([{ _id: 'comet' }]);
});

// Science is asked for first and answered last. Sports completes while the first reply is held, so
// releasing Science afterwards makes it the late one, and it must be dropped.
test('a late reply does not put its news under the category chosen since', async () => {
  const { hold } = await connectBackend();
  const answerFirst = hold(CATEGORY_NEWS);
  const first = store.dispatch(fetchCategoryNews(science));
  await store.dispatch(fetchCategoryNews({ userId: null, category: 'Sports' }));
  await answerFirst();
  await first;
  expect(store.getState().categoryWise.data[0]).toMatchObject({ category: 'SPORTS' });
});

// The three loads give a success, a 500 and a success, since the failure is set for one request
// only. The 150 articles survive the second load, and the third sets the error back to null.
test('a refused reload keeps the list, and the next success forgets the failure', async () => {
  const { misbehave, requestsTo } = await connectBackend();
  await store.dispatch(latestdData(null));
  // A null id travels in the query as the text 'null', and the numbers as text too.
  expect(requestsTo('/recommend/users/latest/')).toMatchObject([{ query: { userId: 'null', page: '0', size: '150' } }]);

  misbehave('/recommend/users/latest/', { status: 500 }, 1);
  await store.dispatch(latestdData('user-noor'));
  expect(store.getState().latest).toMatchObject({ data: { length: 150 }, loading: false, error: expect.anything() });
  await store.dispatch(latestdData('user-noor'));
  expect(store.getState().latest).toMatchObject({ data: { length: 150 }, error: null });
});

// The account changes while the request is held, so the reply that follows must not fill the list.
test('what was asked for by one account does not reach the next', async () => {
  const { hold } = await connectBackend('individual');
  const answer = hold('/recommend/users/user-bookmark-details');
  const saved = store.dispatch(savedItemData('user-helena'));
  await auth_service.setSessionData({ userId: 'user-noor' }, 'token');
  await answer();
  await saved;
  expect(store.getState().saveItem.data).toEqual([]);

  // Loading again without a change of account does fill the list, which proves that the empty
  // result above was not due to a backend without saved articles.
  await store.dispatch(savedItemData('user-helena'));
  expect(store.getState().saveItem.data).not.toEqual([]);
});
