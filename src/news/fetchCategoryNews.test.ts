import { client } from '@/core/api/client';
import { createStore } from '@/core/store';
import { setSelectedCategory } from '@/core/store/categoryWise';
import { fetchCategoryNews } from './fetchCategoryNews';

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
