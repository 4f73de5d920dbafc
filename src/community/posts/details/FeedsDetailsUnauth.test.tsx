import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { FeedsDetailsUnauth } from './FeedsDetailsUnauth';

const DETAILS = '/post/getDetailsBySlug';
const SLUG = 'speak-for-one-minute-about-a-2';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const open = (params: { slug: string; projectTitle?: string }, prepare?: (backend: Backend) => unknown) =>
  renderScreen('FeedDetailsUnauth', FeedsDetailsUnauth, { params, prepare });

test('whatever needs an account leads to the sign-in, and back to the post as it is then', async () => {
  const { backend, route, goBack } = await open({ slug: SLUG });
  const signIn = { name: 'loginType', params: { filter: true, header: true } };

  const asked = () => backend.requestsTo(DETAILS);
  for (const action of ['Like', 'Comment', /^\d+ Likes?$/]) {
    await press(action);
    expect(route()).toEqual(signIn);
    const before = asked().length;
    await goBack();
    expect(asked().length).toBeGreaterThan(before);
  }

  fireEvent(screen.getByRole('button', { name: 'Like' }), 'longPress');
  await settled();
  await press('Celebrate');
  expect(route()).toEqual(signIn);
  expect(asked().at(-1)?.query).toMatchObject({ postRequestingUserId: 'undefined', slug: SLUG });
});

test.each([
  ['a post', 'ANYONE', true],
  ['a post that waits for approval', 'PENDING_APPROVAL', false],
  ['a declined post', 'BLOCKED', false],
])('%s, for a visitor', async (_, postVisibility, hasBar) => {
  const body = { id: 'p', slug: 'p', postType: 'POST', description: 'Hello', commentCount: 3, postVisibility };
  await open({ slug: 'p' }, ({ misbehave }) => misbehave(DETAILS, { reply: { statusCode: 200, body } }));
  screen.getByText('Hello');
  screen.getByText('3 Comments');
  expect(Boolean(screen.queryByRole('button', { name: 'Share' }))).toBe(hasBar);
});

test('a post that cannot be read can be asked for again; one that is gone is not asked for', async () => {
  await open({ slug: SLUG, projectTitle: 'Clean river' }, ({ misbehave }) => misbehave(DETAILS, { status: 503 }, 1));
  screen.getByRole('button', { name: 'Clean river' });
  await press('Try again');
  screen.getByText(/Speak for one minute/);

  const { backend } = await open({ slug: '' });
  screen.getByText('There is no post to show here.');
  expect(backend.requestsTo(DETAILS)).toEqual([]);
});

test('a link to a post that does not exist offers nothing but the way home', async () => {
  const { route } = await open({ slug: 'no-such-post' });
  screen.getByText('There is no post to show here.');
  expect(screen.queryByRole('button', { name: 'Like' })).toBeNull();
  await press('Home');
  expect(route().name).toBe('Landing');
});
