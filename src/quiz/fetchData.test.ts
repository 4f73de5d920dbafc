import { auth_service } from '@/core/session';
import { connectBackend } from '@/testing/connectBackend';
import { fetchData } from './fetchData';

const QUIZ = '/recommend/users/userwise-quiz';
const ask = (sessionId: string | null) => fetchData('user-noor', 5, 0, 30, sessionId);

async function connect() {
  const backend = await connectBackend('reader');
  await auth_service.setSessionId('stored');
  return backend;
}

test('a new session is kept, and a running one stays', async () => {
  const { requestsTo } = await connect();
  const quiz = await ask(null);
  expect(quiz?.data).toHaveLength(10);
  expect(await auth_service.getSessionId()).toBe(quiz?.session_id);

  await ask('running');
  expect(await auth_service.getSessionId()).toBe(quiz?.session_id);
  const asked = { userId: 'user-noor', date: '5', page: '0', size: '30' };
  expect(requestsTo(QUIZ).map(({ query }) => query)).toEqual([
    { ...asked, sessionId: 'null' },
    { ...asked, sessionId: 'running' },
  ]);
});

test.each([
  ['a refusal', { session_id: 'new', message: 'Failed' }],
  ['nothing', null],
])('%s is no quiz', async (_, reply) => {
  const { misbehave } = await connect();
  misbehave(QUIZ, { reply });
  expect(await ask(null)).toBeNull();
  expect(await auth_service.getSessionId()).toBe('stored');
});

test('without a connection there is no quiz', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  (await connect()).disconnect();
  expect(await ask(null)).toBeNull();
});
