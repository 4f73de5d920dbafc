import { client } from '@/core/api/client';
import { Apis } from '@/core/api/endpoints';
import { sessionStore } from '@/core/session/sessionStore';
import { createStore } from '@/core/store';
import { latestList, recentList } from '@/core/store/newsLists';
import { toggleSaved } from './articleActions';

jest.mock('@/ui/snackbar', () => ({ showSnackbar: jest.fn() }));
const { showSnackbar } = jest.requireMock('@/ui/snackbar');

const otters = { _id: 'otters' };
const trains = { _id: 'trains' };

/** Answers saves as told, and leaves every list as it is. */
function answerSaves(answer: () => Promise<object>) {
  return jest
    .spyOn(client, 'request')
    .mockImplementation(async ({ url }) =>
      url === Apis.MLPostSaveItem ? { data: await answer() } : Promise.reject(new Error('Offline')),
    );
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionStore.setSessionData({ type: 'INDIVIDUAL', userId: 'noor' }, 'token');
});

test('two saves at once both show in every list', async () => {
  const store = createStore();
  store.dispatch(latestList.success([otters, trains]));
  store.dispatch(recentList.success([{ articleId: 'trains' }]));
  answerSaves(async () => ({ status: 200 }));
  await Promise.all([store.dispatch(toggleSaved(otters)), store.dispatch(toggleSaved(trains))]);

  const { latest, recent } = store.getState();
  expect([...latest.data, ...recent.data].map(({ isSaved }) => isSaved)).toEqual([true, true, true]);
  expect(showSnackbar).toHaveBeenLastCalledWith('Saved Successfully!');
});

test.each([
  ['refuses', async () => ({ status: 500 })],
  ['does not answer', () => Promise.reject(new Error('Offline'))],
])('an article stays as it was when the service %s', async (_, answer) => {
  const store = createStore();
  store.dispatch(latestList.success([{ ...otters, isSaved: true }]));
  answerSaves(answer);
  expect(await store.dispatch(toggleSaved({ ...otters, isSaved: true }))).toBe(false);

  expect(store.getState().latest.data[0]?.isSaved).toBe(true);
  expect(showSnackbar).toHaveBeenLastCalledWith(expect.stringContaining('could not be removed'), { isFailure: true });
});
