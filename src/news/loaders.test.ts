import { client } from '@/core/api/client';
import { auth_service } from '@/core/session';
import { createStore, store } from '@/core/store';
import { setSelectedCategory } from '@/core/store/categoryWise';
import { fetchCategoryNews, latestdData, savedItemData } from './loaders';

test('a reply fills the list, no reply keeps it and says so', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const articles = [{ _id: '1' }];
  const store = createStore();
  const query = { userId: null, category: 'Science' };
  store.dispatch(setSelectedCategory('Science'));

  const request = jest
    .spyOn(client, 'request')
    .mockResolvedValueOnce({ data: { status: 200, data: { data: articles } } });
  await store.dispatch(fetchCategoryNews(query));
  request.mockRejectedValueOnce(new Error('Network Error'));
  await store.dispatch(fetchCategoryNews(query));

  expect(store.getState().categoryWise).toMatchObject({
    data: articles,
    loading: false,
    error: 'Failed to fetch category news.',
    selectedCategory: 'Science',
  });
});

test('a late reply does not put its news under the category chosen since', async () => {
  const store = createStore();
  let answerFirst = (_: object) => {};
  jest
    .spyOn(client, 'request')
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce({ data: { data: { data: [{ _id: 'sport' }] } } });
  const first = store.dispatch(fetchCategoryNews({ userId: null, category: 'Science' }));
  await store.dispatch(fetchCategoryNews({ userId: null, category: 'Sport' }));
  answerFirst({ data: { data: { data: [{ _id: 'science' }] } } });
  await first;
  expect(store.getState().categoryWise.data).toEqual([{ _id: 'sport' }]);
});

test('a refused reload keeps the list, and the next success forgets the failure', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const store = createStore();
  const articles = [{ _id: '1' }];
  const request = jest.spyOn(client, 'request').mockResolvedValueOnce({ data: { status: 200, data: articles } });
  await store.dispatch(latestdData(null));
  expect(request.mock.lastCall?.[0].url).toContain('/latest/?userId=null&page=0&size=150');

  request.mockRejectedValueOnce({ response: { status: 500, data: { error: 'Down' } } });
  await store.dispatch(latestdData('noor'));
  expect(store.getState().latest).toMatchObject({ data: articles, loading: false, error: expect.anything() });
  request.mockResolvedValueOnce({ data: { status: 200, data: [] } });
  await store.dispatch(latestdData('noor'));
  expect(store.getState().latest).toMatchObject({ data: [], error: null });
});

test('what was asked for by one account does not reach the next', async () => {
  let answer = (_: object) => {};
  jest.spyOn(client, 'request').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const saved = store.dispatch(savedItemData('noor'));
  await auth_service.setSessionData({ userId: 'helena' }, 'token');
  answer({ data: { status: 200, data: [{ articleId: 'otters' }] } });
  await saved;
  expect(store.getState().saveItem.data).toEqual([]);
});
