/*
 * Runs the screen of a single post against a test backend and checks whom the post is read for,
 * what can be done with it and what stands there when it cannot be shown. Each test opens the
 * screen through one helper, for an account or for a visitor, and may change the backend's replies
 * beforehand. The recorded requests show which account a read was made for.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { press, settled } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { FeedsDetails } from './FeedsDetails';

const DETAILS = '/post/getDetailsBySlug';
const PENDING = 'we-offered-to-wash-cars-for-43';

// The void drops the spy, which the arrow function would otherwise return to Jest.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * An undefined account is a visitor. The prepare function gets the backend early enough to affect
 * the first read.
 */
const open = async (account: AccountName | undefined, slug: string, prepare?: (backend: Backend) => unknown) => {
  // This one slug also marks the post as opened from the pending approvals.
  const params = { slug, fromPendingApproval: slug === PENDING };
  const { backend } = await renderScreen('FeedDetails', FeedsDetails, { params, account, prepare });
  return backend;
};

test('a post is read for the account that acts, and again after a reaction', async () => {
  const backend = await open('linked', 'speak-for-one-minute-about-a-2');
  const readers = () => backend.requestsTo(DETAILS).map(({ query }) => query.postRequestingUserId);
  // The latest read counts, however many the opening took.
  const first = readers().at(-1);
  screen.getByPlaceholderText('Add a comment...');

  await press(/^Acting as/);
  await press(/Mira Solberg/);
  expect(readers().at(-1)).toBe('user-mira');
  expect(first).not.toBe('user-mira');

  // Counted after the change of account, so that exactly one further read can be put down to the
  // reaction.
  const count = readers().length;
  // Several buttons may be called Like; the first one is pressed, which offers the choice that
  // holds Celebrate.
  fireEvent.press(screen.getAllByRole('button', { name: 'Like' })[0]);
  await settled();
  await press('Celebrate');
  screen.getByRole('button', { name: '7 Likes' });
  expect(readers()).toHaveLength(count + 1);
});

test('a post that waits for approval takes no reactions and comments, only a decision', async () => {
  await open('faculty', PENDING);
  screen.getByText(/We offered to wash cars/);
  expect(screen.queryByRole('button', { name: 'Like' })).toBeNull();
  expect(screen.queryByPlaceholderText('Add a comment...')).toBeNull();

  await press('Post menu');
  screen.getByRole('button', { name: 'Accept' });
  screen.getByRole('button', { name: 'Decline' });
});

test('a post that cannot be read can be asked for again', async () => {
  // Only one reply fails, so the second attempt gets the post.
  await open('candidate', 'speak-for-one-minute-about-a-2', (backend) =>
    backend.misbehave(DETAILS, { status: 503 }, 1),
  );
  screen.getByText('The post could not be loaded.');
  await press('Try again');
  screen.getByText(/Speak for one minute/);
});

test('what is being written stays when the post cannot be read for the next account', async () => {
  const backend = await open('linked', 'speak-for-one-minute-about-a-2');
  fireEvent.changeText(screen.getByPlaceholderText('Add a comment...'), 'Well done');
  // Set only after the first read has succeeded, so the failure meets the read for the next
  // account.
  backend.misbehave(DETAILS, { status: 503 }, 1);
  await press(/^Acting as/);
  await press(/Mira Solberg/);
  screen.getByText('The post could not be loaded.');
  // The failure message and the draft have to be on the screen together.
  screen.getByDisplayValue('Well done');
});

// Three ways to have no post: an empty slug, a successful reply with an empty body, and a slug
// that the backend is left to answer by itself.
test.each<{ opened: string; account: AccountName; slug: string; reply?: object }>([
  { opened: 'without a post', account: 'candidate', slug: '' },
  { opened: 'with a removed post', account: 'candidate', slug: PENDING, reply: { statusCode: 200, body: null } },
  { opened: 'by a link to a post that was deleted', account: 'candidate', slug: 'no-such-post' },
])('opened $opened, the page leads home', async ({ account, slug, reply }) => {
  // Rows without a reply leave the backend as it is.
  await open(account, slug, ({ misbehave }) => reply && misbehave(DETAILS, { reply }));
  screen.getByText('There is no post to show here.');
  await press('Home');
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeBase');
});

test('a visitor is asked to sign in', async () => {
  // Even a pending post shows a visitor only the request to sign in.
  await open(undefined, PENDING);
  screen.getByText('Sign in to see this post.');
  await press('Sign In');
  expect(navigationRef.getCurrentRoute()?.name).toBe('entry');
});
