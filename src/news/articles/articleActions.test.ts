import type { NewsArticle } from '@/core/records/articles';
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { latestList, recentList, savedArticleList } from '@/core/store/newsLists';
import { settled } from '@/testing/actions';
import { connectBackend } from '@/testing/connectBackend';
import { latestdData } from '../loaders';
import { toggleSaved } from './articleActions';

jest.mock('@/ui/snackbar', () => ({ showSnackbar: jest.fn() }));
const { showSnackbar } = jest.requireMock('@/ui/snackbar');

const [otters, trains] = [{ _id: 'article-1' }, { _id: 'article-2' }];

const fill = () => {
  store.dispatch(latestList.success([otters, trains] as NewsArticle[]));
  store.dispatch(recentList.success([{ articleId: 'article-2' }]));
};
const marks = () => {
  const { latest, recent } = store.getState();
  return [...latest.data, ...recent.data].map(({ isSaved = false }) => isSaved);
};

test('a save shows in every list at once; a second press sends nothing', async () => {
  const { requestsTo } = await connectBackend('reader');
  fill();
  await Promise.all([otters, trains, trains].map((article) => store.dispatch(toggleSaved(article))));
  expect(marks()).toEqual([true, true, true]);
  expect(requestsTo('/recommend/users/user-bookmark/')).toHaveLength(2);
  expect(showSnackbar).toHaveBeenLastCalledWith('Saved Successfully!');
});

test.each([
  ['the last one wins, and the one between is not sent', 200, [true, false, true], ['SAVE', 'SAVE'], true],
  ['where the last one fails, the one that was taken counts', 500, [true, false], ['SAVE', 'UNSAVE'], true],
])('of choices that are made faster than answers come, %s', async (_, status, choices, sent, outcome) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { misbehave, hold, requestsTo } = await connectBackend('reader');
  fill();
  const answer = hold('/recommend/users/user-bookmark/');
  for (const isSaved of choices) {
    store.dispatch(toggleSaved({ ...trains, isSaved: !isSaved }));
    await settled();
    expect(marks()).toEqual([false, isSaved, isSaved]);
  }
  if (status === 500) misbehave('/recommend/users/user-bookmark/', { status });
  await answer();
  expect(requestsTo('/recommend/users/user-bookmark/').map(({ body }) => body)).toMatchObject(
    sent.map((type) => ({ type })),
  );
  expect(marks()).toEqual([false, outcome, outcome]);
});

test('a save that fails is taken back, and said', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { misbehave, hold } = await connectBackend('reader');
  fill();
  misbehave('/recommend/users/user-bookmark/', { status: 500 });
  const answer = hold('/recommend/users/user-bookmark/');
  store.dispatch(toggleSaved(trains));
  await settled();
  expect(marks()).toEqual([false, true, true]);
  await answer();
  expect(marks()).toEqual([false, false, false]);
  expect(showSnackbar).toHaveBeenLastCalledWith(expect.stringContaining('could not be saved'), { isFailure: true });
});

test('an article stays saved when a list that was asked for earlier arrives later', async () => {
  const { hold } = await connectBackend('reader');
  await store.dispatch(latestdData('user-noor'));
  const shown = () => store.getState().latest.data.find(({ _id }) => _id === unsaved?._id);
  const unsaved = store.getState().latest.data.find(({ isSaved }) => !isSaved);
  if (!unsaved) throw new Error('Every article is saved');
  const list = hold('/recommend/');
  const reloaded = store.dispatch(latestdData('user-noor'));
  await settled();
  await store.dispatch(toggleSaved(unsaved));
  await list();
  await reloaded;
  expect(shown()).toMatchObject({ isSaved: true });
});

test('a removal that fails gives every copy back what it held', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { misbehave } = await connectBackend('reader');
  store.dispatch(latestList.success([{ _id: 'article-1' }] as NewsArticle[]));
  store.dispatch(savedArticleList.success([{ articleId: 'article-1', isSaved: true }]));
  misbehave('/recommend/users/user-bookmark/', { status: 500 });
  await store.dispatch(toggleSaved({ articleId: 'article-1', isSaved: true }));
  expect(store.getState().latest.data[0]?.isSaved).toBeUndefined();
  expect(store.getState().saveItem.data).toEqual([{ articleId: 'article-1', isSaved: true }]);
});

test.each([200, 500])(
  'a save that ends with %i after somebody else has signed in is none of theirs',
  async (status) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { misbehave, hold, requestsTo } = await connectBackend('reader');
    fill();
    if (status === 500) misbehave('/recommend/users/user-bookmark/', { status });
    const answer = hold('/recommend/users/user-bookmark/');
    const saved = store.dispatch(toggleSaved(trains));
    await settled();
    await auth_service.setSessionData({ userId: 'next' }, 'refresh');
    showSnackbar.mockClear();
    await store.dispatch(latestdData('next'));
    const { latest } = store.getState();
    await answer();
    await saved;
    expect(store.getState().latest).toEqual(latest);
    expect(latest.data.find(({ _id }) => _id === trains._id)?.isSaved).toBeFalsy();
    expect(requestsTo('/recommend/users/user-bookmark-details')).toEqual([]);
    expect(showSnackbar).not.toHaveBeenCalled();
  },
);
