import { createCipheriv } from 'node:crypto';
import { TIME_LIMIT } from '@/core/constants';
import { sessionExpiry } from '@/core/session/sessionExpiry';
import { sessionStore } from '@/core/session/sessionStore';
import { settings } from '@/core/settings';
import { call } from './call';
import { client } from './client';
import { Apis } from './endpoints';
import { plainCall } from './plainCall';

const NEWS = Apis.LatestNewsAudio;
const user = { userId: '7' };
const getNews = call((id: number) => ({ url: `${NEWS}?id=${id}` }));

/** A backend with one valid access token and one valid refresh token. */
const backend = {
  accessToken: '',
  refreshToken: '',
  renewals: 0,
  /** What the renewal gives instead of a new token. */
  renewalReply: '',
  duringRenewal: async (_: Request) => {},
  requests: [] as (string | null)[],
};

function encrypted(record: object) {
  const cipher = createCipheriv('aes-128-ctr', settings.SECRET_KEY, settings.SECRET_IV);
  return Buffer.concat([cipher.update(JSON.stringify(record)), cipher.final()]).toString('base64');
}

async function answer(request: Request) {
  if (request.url === Apis.UserRenewToken) {
    backend.renewals++;
    await backend.duringRenewal(request);
    if (backend.renewalReply) return new Response(backend.renewalReply);
    const sent = new URLSearchParams(await request.text()).get('refreshToken');
    if (sent !== backend.refreshToken) return Response.json({ statusCode: 401 });
    backend.accessToken = `access ${backend.renewals}`;
    return Response.json({ statusCode: 200, body: backend.accessToken });
  }
  const authorization = request.headers.get('Authorization');
  backend.requests.push(authorization);
  const id = new URL(request.url).searchParams.get('id');
  return authorization === `Bearer ${backend.accessToken}`
    ? new Response(encrypted({ statusCode: 200, body: id }))
    : new Response(encrypted({ statusCode: 401, message: `refused ${id}` }), { status: 401 });
}

const expired = jest.fn();

beforeAll(() => {
  client.defaults.adapter = 'fetch';
  jest.spyOn(globalThis, 'fetch').mockImplementation((...request) => answer(new Request(...request)));
  sessionExpiry.addListener(expired);
});

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  Object.assign(backend, {
    accessToken: 'none yet',
    refreshToken: 'refresh+7/=',
    renewals: 0,
    renewalReply: '',
    duringRenewal: async () => {},
    requests: [],
  });
  await sessionStore.setSessionData(user, 'refresh+7/=');
  expired.mockClear();
});

const threeRequests = () => Promise.all([1, 2, 3].map(getNews));

test('three refusals at once renew the token once and all succeed', async () => {
  expect(await threeRequests()).toEqual(['1', '2', '3'].map((body) => ({ statusCode: 200, body })));
  expect(backend.renewals).toBe(1);
  expect(backend.requests).toEqual([null, null, null, ...Array(3).fill('Bearer access 1')]);
});

test.each([
  ['refused', '{"statusCode":401}', 1],
  ['not understood', '<html>', 0],
  ['failed on the other side', '{"statusCode":500}', 0],
])('a renewal that is %s gives the first request no reply, the others their own refusal', async (_, reply, events) => {
  backend.renewalReply = reply;
  expect(await threeRequests()).toEqual([
    undefined,
    { statusCode: 401, message: 'refused 2' },
    { statusCode: 401, message: 'refused 3' },
  ]);
  expect(backend.renewals).toBe(1);
  expect(expired).toHaveBeenCalledTimes(events);
});

test('each session can expire, and is reported once', async () => {
  backend.refreshToken = 'withdrawn';
  await getNews(1);
  await getNews(2);
  expect(expired).toHaveBeenCalledTimes(1);
  await sessionStore.clearData();
  await sessionStore.setSessionData(user, 'the next one');
  await getNews(3);
  expect(expired).toHaveBeenCalledTimes(2);
});

test('a request refused again with the new token is not renewed a second time', async () => {
  backend.renewalReply = '{"statusCode":200,"body":"useless"}';
  expect(await getNews(1)).toEqual({ statusCode: 401, message: 'refused 1' });
  expect(backend.renewals).toBe(1);
  expect(backend.requests).toEqual([null, 'Bearer useless']);
});

test('a refusal of a visitor reaches the caller and is no expiry', async () => {
  await sessionStore.clearData();
  expect(await getNews(1)).toEqual({ statusCode: 401, message: 'refused 1' });
  expect(backend.renewals).toBe(0);
  expect(expired).not.toHaveBeenCalled();
});

test.each([
  ['gives a token', ''],
  ['is refused', '{"statusCode":401}'],
])('a renewal that %s after another user has signed in changes nothing for that user', async (_, reply) => {
  backend.renewalReply = reply;
  backend.duringRenewal = async () => {
    await sessionStore.clearData();
    await sessionStore.setSessionData({ userId: '8' }, 'refresh 8');
  };
  await getNews(1);
  expect(await sessionStore.getAccessToken()).toBeNull();
  expect(backend.requests).toEqual([null]);
  expect(expired).not.toHaveBeenCalled();
});

test('a user does not wait for the renewal of the one before', async () => {
  let reply: unknown;
  backend.duringRenewal = async () => {
    backend.duringRenewal = async () => {};
    backend.refreshToken = 'refresh 8';
    await sessionStore.setSessionData({ userId: '8' }, 'refresh 8');
    reply = await getNews(2);
  };
  await getNews(1);
  expect(reply).toEqual({ statusCode: 200, body: '2' });
});

test('a request refused after another user has signed in is not repeated in that name', async () => {
  const request = getNews(1);
  await sessionStore.setSessionData({ userId: '8' }, 'refresh+7/=');
  expect(await request).toEqual({ statusCode: 401, message: 'refused 1' });
  expect(backend.renewals).toBe(0);
});

test('a renewal without any answer is given up after a time', async () => {
  jest.useFakeTimers();
  backend.duringRenewal = ({ signal }) =>
    new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted'))));
  const reply = getNews(1);
  await jest.advanceTimersByTimeAsync(TIME_LIMIT);
  expect(await reply).toBeUndefined();
  jest.useRealTimers();
});

test('a request without the bearer token is answered, refused or not, and renews nothing', async () => {
  expect(await plainCall(`${NEWS}?id=1`)).toMatchObject({
    ok: false,
    reply: { statusCode: 401, message: 'refused 1' },
  });
  expect(backend.renewals).toBe(0);
});
