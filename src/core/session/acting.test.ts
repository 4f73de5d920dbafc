import { queryClient } from '@/core/api/queryClient';
import { store } from '@/core/store';
import { setRemainingTime } from '@/core/store/accountDeletion';
import { adminsFetched } from '@/core/store/institute';
import { quizSessionFetched } from '@/core/store/quizNews';
import { storage } from '@/device/storage';
import { settled } from '@/testing/actions';
import { connectBackend } from '@/testing/connectBackend';
import { accounts } from '../../../backend/data/accounts';
import { actAs, rememberActor, returnToAccount } from './acting';
import { auth_service } from './index';

const student = { type: 'CANDIDATE', userId: 'user-mira' } as const;
const other = { type: 'CANDIDATE', userId: 'user-jonas' } as const;

const stored = async () => ({
  user: (await auth_service.getUserDetails())?.userId,
  previousUser: (await auth_service.getPreviousUserDetails())?.userId,
  quiz: await auth_service.getSessionId(),
  profile: store.getState().userCustomUrlData.data?.userId,
});

test('a linked profile starts with nothing of the account, and gives the device back to it', async () => {
  await connectBackend('linked');
  const account = accounts.linked.user.userId;
  await auth_service.setSessionId('quiz of the account');
  store.dispatch(quizSessionFetched({ data: [{ _id: '1' }] }));
  store.dispatch(adminsFetched([{ id: '1' }]));
  store.dispatch(setRemainingTime(9));
  queryClient.setQueryData(['own list'], ['own entry']);
  const isStillActing = rememberActor();

  await actAs(student);
  await actAs(other);
  expect(await stored()).toEqual({ user: 'user-jonas', previousUser: account, quiz: null, profile: 'user-jonas' });
  const { quizNews, admins, status } = store.getState();
  expect([quizNews.data, admins.data, queryClient.getQueryData(['own list'])]).toEqual([null, [], undefined]);
  // The deletion that was asked for is that of the account, whoever acts.
  expect(status.remainingTime).toBe(9);
  expect(isStillActing()).toBe(false);

  expect(await Promise.all([returnToAccount(), returnToAccount()])).toEqual([true, false]);
  expect(await stored()).toEqual({ user: account, previousUser: undefined, quiz: null, profile: account });
  await settled();
  expect(store.getState().userCustomUrlData.data?.studentList).toHaveLength(2);
  expect(await returnToAccount()).toBe(false);
});

test('without an answer the account’s own record takes the place of the student’s', async () => {
  const { disconnect } = await connectBackend('linked');
  await actAs(student);
  disconnect();
  jest.spyOn(console, 'warn').mockImplementation();
  expect(await returnToAccount()).toBe(true);
  expect(store.getState().userCustomUrlData.data).toMatchObject({ name: accounts.linked.user.name });
});

test('a profile that comes after the next sign-in is dropped', async () => {
  const { hold } = await connectBackend('linked');
  await actAs(student);
  const answer = hold('/individual/get-by-customurl');
  await returnToAccount();
  await settled();
  await auth_service.setSessionData({ userId: 'next' }, 'refresh');
  await answer();
  expect(await stored()).toMatchObject({ user: 'next', profile: undefined });
});

test('a switch that cannot be stored leaves everybody who they are', async () => {
  await connectBackend('linked');
  const before = await stored();
  jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('Full'));
  await expect(actAs(student)).rejects.toThrow('Full');
  expect(await stored()).toEqual(before);
});
