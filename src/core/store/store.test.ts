import { isDeepStrictEqual } from 'node:util';
import type { UnknownAction } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import { auth_service } from '@/core/session';
import { storage } from '@/device/storage';
import { createStore, type RootState, store } from '.';
import { setRemainingTime, setStatus } from './accountDeletion';
import { adminsFailed, adminsFetched } from './institute';
import { setNewsList } from './newsAssQuestions';
import { setPublicationName, updateCategoryCount } from './newsFilter';
import {
  latestList,
  publicationList,
  publicationWiseList,
  recentList,
  savedArticleList,
  savedPublicationList,
} from './newsLists';
import { fetchUserCustomUrlData } from './profile';
import { quizSessionFetched, resetFetchData } from './quizNews';
import { setFacultyId } from './selections';

const articles = [{ _id: '1' }];
const quiz = { data: [{ _id: '1' }], session_id: 'today' };

/** The store's slices after some actions, beginning with a new store. */
function after(...actions: UnknownAction[]) {
  const fresh = createStore();
  for (const action of actions) fresh.dispatch(action);
  return fresh.getState();
}

const latest = (state: RootState) => state.latest;
const publisher = (state: RootState) => state.publicationWiseDataReducer;

test.each<[string, UnknownAction[], (state: RootState) => object, object]>([
  [
    'a failed reload keeps the list',
    [latestList.success(articles), latestList.request(), latestList.failure('offline')],
    latest,
    { data: articles, loading: false, error: 'offline' },
  ],
  [
    'a new request forgets the failure',
    [latestList.failure('offline'), latestList.request()],
    latest,
    { data: [], loading: true, error: null },
  ],
  [
    'a removed list counts as loading',
    [latestList.success(articles), latestList.remove()],
    latest,
    { data: [], loading: true },
  ],
  [
    'a removed publisher list does not',
    [publicationWiseList.success(articles), publicationWiseList.remove()],
    publisher,
    { data: [], loading: false },
  ],
  [
    'a list takes no other list’s news',
    [recentList.success(articles), recentList.request()],
    latest,
    { data: [], loading: false },
  ],
  [
    'admins stay after a failure',
    [adminsFetched([{ id: '1' }]), adminsFailed('offline')],
    (state) => state.admins,
    { data: [{ id: '1' }], error: 'offline' },
  ],
  [
    'a quiz stays when the next one does not come',
    [quizSessionFetched(quiz), quizSessionFetched(null), quizSessionFetched(JSON.parse('{"status":500}'))],
    (state) => state.quizNews,
    { data: quiz },
  ],
  ['no quiz after a logout', [quizSessionFetched(quiz), resetFetchData()], (state) => state.quizNews, { data: [] }],
])('%s', (_, actions, slice, expected) => {
  expect(slice(after(...actions))).toMatchObject(expected);
});

test('another account starts without the data of the one before, the same account keeps it', async () => {
  const initial = store.getState();
  await auth_service.setSessionData({ userId: 'first' }, 'refresh');
  const ownData = [
    recentList.success(articles),
    savedArticleList.success(articles),
    savedPublicationList.success([{ title: 'Daily', imageUrl: null }]),
    quizSessionFetched(quiz),
    fetchUserCustomUrlData({ userId: 'first' }),
    adminsFetched([{ id: '1' }]),
    setFacultyId('5'),
    setStatus(false),
    setRemainingTime(9),
    setNewsList([{ id: '1', question: 'Who won?', options: ['We', 'They'] }]),
    publicationList.success([{ title: 'Daily', userPublication: true }]),
    setPublicationName({ title: 'Daily' }),
    updateCategoryCount(3),
  ];
  for (const action of ownData) store.dispatch(action);
  const filled = store.getState();

  await auth_service.setSessionData({ userId: 'first' }, 'refresh again');
  expect(store.getState()).toEqual(filled);

  await auth_service.setSessionData({ userId: 'second' }, 'refresh');
  const changed = Object.entries(store.getState()).filter(
    ([name, slice]) => !isDeepStrictEqual(slice, initial[name as keyof RootState]),
  );
  expect(changed.map(([name]) => name)).toEqual([]);
});

async function opened() {
  const next = createStore();
  const persistor = persistStore(next);
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { next, persistor };
}

test('a restart brings the lists back, but no request that was running', async () => {
  const { next, persistor } = await opened();
  next.dispatch(latestList.success(articles));
  next.dispatch(latestList.request());
  next.dispatch(fetchUserCustomUrlData({ userId: '7' }));
  await persistor.flush();

  const restarted = (await opened()).next.getState();
  expect(restarted.latest).toMatchObject({ data: articles, loading: false });
  expect(restarted.userCustomUrlData.data).toEqual({ userId: '7' });
});

test('a stored copy brings back only what can be shown', async () => {
  await storage.setItem('root/latest', JSON.stringify({ data: '[null,{"_id":"1","name":null},{}]' }));
  await storage.setItem('root/publication', JSON.stringify({ data: '"Try later"' }));
  const restarted = (await opened()).next.getState();
  expect(restarted.latest.data).toStrictEqual(articles);
  expect(restarted.publication.data).toEqual([]);
});

test('what no longer fits the storage is not there in an older state after a restart', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { next, persistor } = await opened();
  next.dispatch(fetchUserCustomUrlData({ userId: '7' }));
  await persistor.flush();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  next.dispatch(fetchUserCustomUrlData({ userId: '8' }));
  await persistor.flush();

  expect((await opened()).next.getState().userCustomUrlData.data).toBeNull();
});
