import { auth_service } from '@/core/session';
import { fetchData } from './fetchData';

const quiz = { data: [], session_id: 'new' };

beforeEach(() => auth_service.setSessionId('stored'));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['a new session is kept', null, quiz, quiz, 'new'],
  ['a running session stays', 'running', quiz, quiz, 'stored'],
  ['a refusal is no quiz', null, { session_id: 'new', message: 'Failed' }, null, 'stored'],
  ['neither is nothing', null, null, null, 'stored'],
])('%s', async (_, sessionId, reply, result, storedId) => {
  const fetching = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(reply)));

  expect(await fetchData('u 1', 5, 0, 30, sessionId)).toEqual(result);

  expect(fetching.mock.calls[0]?.[0]).toMatch(
    `/recommend/users/userwise-quiz?userId=u%201&date=5&page=0&size=30&sessionId=${sessionId}`,
  );
  expect(await auth_service.getSessionId()).toBe(storedId);
});

test('without a connection there is no quiz', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  expect(await fetchData('1', 5, 0, 30, null)).toBeNull();
});
