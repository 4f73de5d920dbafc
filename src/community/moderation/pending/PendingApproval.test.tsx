/*
 * Tests the list of posts waiting for approval, as an institute sees it, against a test backend.
 * The cases are those where screen and backend disagree: a decision that fails, a list that cannot
 * be read again, a post decided on elsewhere, and an answer that arrives after another tab was
 * chosen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { PendingApproval } from './PendingApproval';

const LIST = '/post/institute/pending_approval';
const DECIDE = '/backend/post/update/status';
const IMAGE = /^Class 10 needs two more people/;

/**
 * Goes through the whole way to a decision: the menu, the choice, and the question that has to be
 * confirmed.
 */
async function choose(decision: 'Accept' | 'Decline') {
  await press('Post menu');
  await press(decision);
  await press('Confirm');
}

test.each([
  ['Accept', 'ANYONE'],
  ['Decline', 'BLOCKED'],
] as const)(
  '"%s" that fails leaves the post and its question; once decided, the post is gone even where the list cannot be read anew',
  async (decision, postVisibility) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { backend } = await renderScreen('PendingApproval', PendingApproval, { account: 'institute' });
    screen.getByText(IMAGE);
    screen.getByText('Pending Approval (12)');

    // Only the first decision fails, so that confirming again goes through.
    backend.misbehave(DECIDE, { status: 503 }, 1);
    await choose(decision);
    screen.getByText(/went wrong/);
    // Closing the message leaves the question open, which is why "Confirm" can be pressed below
    // without going through the menu again.
    await press('OK');
    screen.getByText(IMAGE);

    // No number of failures is given here, and the list cannot be read anew after the decision.
    // The post must therefore vanish because of the decision itself.
    backend.misbehave(LIST, { status: 503 });
    await press('Confirm');
    expect(backend.requestsTo(DECIDE)).toHaveLength(2);
    expect(screen.queryByText(IMAGE)).toBeNull();
    screen.getByText('The posts could not be loaded.');
    // 12 - 1 = 11: the count goes down although the list failed.
    screen.getByText('Pending Approval (11)');
    // The entry at index 1 is the second request, the one that succeeded; it must carry the
    // visibility that belongs to the decision.
    expect(await backend.requestsTo(DECIDE)[1]).toMatchObject({ body: { postVisibility } });
  },
);

test('what somebody else has decided meanwhile is told, and leaves the list', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('PendingApproval', PendingApproval, { account: 'institute' });
  // Decides behind the screen's back: the post is still listed, so declining it meets a decision
  // that already exists.
  await backend.app.request('/stand-in/approve-posts', { method: 'POST' });
  await choose('Decline');
  screen.getByText('Somebody has decided on this post already');
  await press('OK');
  expect(screen.queryByText(IMAGE)).toBeNull();
});

test('each kind of post has its own list, whichever answer comes first', async () => {
  let showPosts = async () => {};
  const { backend, route } = await renderScreen('PendingApproval', PendingApproval, { account: 'institute' });
  // Keeps back the answer for the Posts tab until `showPosts` is called.
  showPosts = backend.hold(LIST);
  fireEvent.press(screen.getByRole('tab', { name: 'Posts' }));
  await settled();
  await press('Images', 'tab');
  // The answer for Posts arrives while Images is open, and must not replace the images.
  await showPosts();
  screen.getByText(IMAGE);

  // Back on Posts, the late answer is shown in its own list, without the image.
  await press('Posts', 'tab');
  expect(screen.queryByText(IMAGE)).toBeNull();
  fireEvent.press(screen.getByText(/^ALL ANSWERS/));
  await settled();
  // The automatic check has declined it: nobody decides on it now.
  expect(route()).toMatchObject({ name: 'FeedDetails', params: { fromPendingApproval: false } });
});
