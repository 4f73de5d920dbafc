import { settings } from '@/core/settings';
import { commandOf, isOwnPage, mayLoad, sessionMessage, webAppAddress } from './rules';

const navigate = (name: string, params: object) =>
  expect.objectContaining({ type: 'NAVIGATE', payload: expect.objectContaining({ name, params }) });
const home = navigate('HomeBase', { screen: 'HomeNavigation', params: { screen: 'Home', pop: true } });
const secondPage = expect.objectContaining({
  type: 'PUSH',
  payload: { name: 'CommonWebview', params: { url: `${settings.WEB_APP_BASE_URL}assessment`, title: '' } },
});

test.each([
  ['{"path":"home"}', home, home],
  ['{"path":"Signup","loginType":"x"}', 'goToHome', navigate('Signup', { cards: false })],
  ['{"path":"Nowhere"}', 'goToHome', null],
  ['{"loginType":"assessment"}', secondPage, navigate('loginType', { filter: false, header: true })],
  ['{"path":{"name":"Signup"}}', null, null],
  ['null', null, null],
  ['Signup', null, null],
])('the page message %s', (message, signedIn, signedOut) => {
  const routes = ['Signup', 'loginType'];
  expect(commandOf(message, { signedIn: true, routes })).toEqual(signedIn);
  expect(commandOf(message, { signedIn: false, routes })).toEqual(signedOut);
});

test.each([
  [`${settings.WEB_BASE_URL}help`, true],
  [new URL(settings.GROUP_WEB_APP_BASE_URL).origin, true],
  [`${new URL(settings.GROUP_WEB_APP_BASE_URL).origin}.evil.example/`, false],
  [`https://evil.example/?${settings.WEB_APP_BASE_URL}`, false],
  ['null', false],
])('%s is one of our pages: %s', (address, own) => {
  expect(isOwnPage(address)).toBe(own);
});

test('advertising hosts are told by their name, not by a text in the address', () => {
  const [host] = settings.BLOCKED_HOSTS;
  expect(mayLoad(`https://${host}/banner.js`)).toBe(false);
  expect(mayLoad(`https://cdn.${host}/banner.js`)).toBe(false);
  expect(mayLoad(`https://news.example/?about=${host}`)).toBe(true);
  expect(mayLoad(`https://not${host}/`)).toBe(true);
});

test('a candidate goes by the candidate address, and an empty user type is left out', () => {
  const profile = { email: 'a@b.example', id: '7', type: 'CANDIDATE', candidateId: 'not told' } as const;
  expect(sessionMessage({ candidateCustomUrl: 'anna' }, profile)).toStrictEqual({
    customUrl: 'anna',
    email: 'a@b.example',
    id: '7',
    type: 'CANDIDATE',
  });
});

test.each([
  ['Create Forum', 'forums/create'],
  ['', 'faculty'],
  ['constructor', 'faculty'],
])('the title "%s" opens the page %s', (title, page) => {
  expect(webAppAddress(title)).toBe(settings.WEB_APP_BASE_URL + page);
});
