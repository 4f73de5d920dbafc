import { decryptResponse } from '@/core/api/decryptResponse';
import { accounts } from './data/accounts';
import { createBackend } from './index';

const PROMOTION = '/promotion/get_for_user/?userId=user-mira&screenName=CURRENT_AFFAIRS';

function open(options?: Parameters<typeof createBackend>[0]) {
  const backend = createBackend(options);
  const ask = async (path: string, init?: RequestInit) => {
    const response = await backend.app.request(path, init);
    return { status: response.status, headers: response.headers, reply: await response.json() };
  };
  const renew = (refreshToken: string) =>
    ask('/user/renew/token', {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `refreshToken=${refreshToken}`,
    });
  const withToken = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } });
  return { ...backend, ask, renew, withToken };
}

test('a sign-in opens a session that renews its access tokens until it is over', async () => {
  const { ask, renew, withToken, expireAccessTokens } = open({ encrypt: false });
  const signIn = (password: string) =>
    ask('/individual/login', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email: '5550100101', password }),
    });

  expect(await signIn('wrong')).toMatchObject({ status: 401, reply: { statusCode: 401, status: '401 UNAUTHORIZED' } });
  const refreshToken = (await signIn(accounts.individual.password)).headers.get('authorization') ?? '';

  const first = (await renew(refreshToken)).reply.body;
  expect((await ask(PROMOTION, withToken(first))).status).toBe(200);
  expireAccessTokens();
  expect((await ask(PROMOTION, withToken(first))).status).toBe(401);

  const second = (await renew(refreshToken)).reply.body;
  await ask('/user/logout', { method: 'POST', ...withToken(second) });
  expect((await ask(PROMOTION, withToken(second))).status).toBe(401);
  expect((await renew(refreshToken)).reply.statusCode).toBe(401);
});

test('access tokens run out', async () => {
  const { ask, renew, withToken } = open({ accessTokenSeconds: -1 });
  const { reply } = await renew(accounts.candidate.refreshToken);
  expect(reply.statusCode).toBe(200);
  expect((await ask(PROMOTION, withToken(reply.body))).status).toBe(401);
});

test.each([
  ['POST', '/app/version/get', 405],
  ['GET', '/backend/promotion/unauth/get_for_user/?userId=undefined&screenName=HOMEPAGE', 400],
  ['GET', '/individual/get-by-customurl?customUrl=nobody', 404],
  ['GET', '/no/such/address', 404],
])('%s %s is refused with %i', async (method, path, status) => {
  expect(await open({ encrypt: false }).ask(path, { method })).toMatchObject({ status, reply: { statusCode: status } });
});

test('the app can read encrypted replies, refusals included', async () => {
  const { ask } = open({ encrypt: true });
  const { reply } = await ask('/individual/get-by-customurl?customUrl=helena-solberg');
  expect(reply).toEqual(expect.any(String));
  expect(decryptResponse(reply)).toMatchObject({
    statusCode: 200,
    body: { studentList: [{ userId: 'user-mira' }, {}] },
  });
  expect(decryptResponse((await ask(PROMOTION)).reply)).toMatchObject({ statusCode: 401 });
});

test('a browser may send credentials and read the refresh token, also of a refusal', async () => {
  const origin = 'http://localhost:8081';
  const { headers } = await open().ask(PROMOTION, { headers: { Origin: origin } });
  expect(headers.get('access-control-allow-origin')).toBe(origin);
  expect(headers.get('access-control-allow-credentials')).toBe('true');
  expect(headers.get('access-control-expose-headers')).toBe('authorization');
});

test('misbehaves as often as it is told to', async () => {
  const { app, misbehave, requests } = open();
  misbehave('/app/', { status: 503 }, 1);
  misbehave('/app/', { garbage: true }, 1);
  const ask = () => app.request('/app/version/get');
  expect(await (await ask()).text()).toContain('<h1>');
  await ask();
  await ask();
  expect(requests.map(({ status }) => status)).toEqual([200, 503, 200]);
});
