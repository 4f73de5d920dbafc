import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { feedReaderId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { passTime, press, pressBackKey, settled } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { fetchCommunityFeedsData } from '../api';
import { useIdentities } from '../identities/useIdentities';
import { createLike } from '../reactions/api';
import { PostCard } from './PostCard';

const LIKE = '/backend/like/create';
const UNDO = 'Take the reaction back';

/** Somebody else's post with six reactions. */
const ID = 'post-2';

async function mayPost() {
  return true;
}

function Page() {
  const session = useSession();
  const identities = useIdentities(session);
  const readerId = session && feedReaderId(session);
  const request = {
    postRequestingUserId: readerId,
    newsFeedType: 'LATEST',
    communityCategory: 'all',
    category: 'all',
    customFilterType: '',
    customFilter: '',
    instituteId: null,
    page: 0,
    size: 10,
  } as const;
  const { data, reload } = useLoad(['feed', request], () => fetchCommunityFeedsData(request), {
    enabled: readerId !== undefined,
  });
  const post = data?.items.find(({ id }) => id === ID);
  if (!post) return null;
  return (
    <>
      <Text accessibilityRole="button" onPress={() => reload()}>
        Read again
      </Text>
      <PostCard post={post} readerId={readerId} identities={identities} mayPost={mayPost} menu={[]} />
    </>
  );
}

async function open(account: AccountName, prepare?: (backend: Backend) => unknown) {
  const { backend } = await renderScreen('Tax', Page, { account, prepare });
  return backend;
}

const actAs = async (name: RegExp) => {
  await press(/^Acting as/);
  await press(name);
};

test('a reaction shows at once, belongs to one account, and its count follows the post', async () => {
  const backend = await open('linked');
  const release = backend.hold(LIKE);
  await press('Like');
  await press('Celebrate');
  screen.getByRole('button', { name: '7 Likes' });
  // While it is on its way, the user takes it back and chooses again.
  await press(UNDO);
  await press('Like');
  await press('Love');
  expect(backend.requestsTo(LIKE)).toHaveLength(1);
  await release();
  expect(backend.requestsTo(LIKE).map(({ body }) => body)).toMatchObject([
    { likeEvent: 'CELEBRATE' },
    { likeEvent: 'LOVE', liked: true },
  ]);
  screen.getByRole('button', { name: '7 Likes' });

  await actAs(/Mira Solberg/);
  screen.getByRole('button', { name: 'Like' });
  screen.getByRole('button', { name: '7 Likes' });
  await createLike({ userId: 'user-mira', entityId: ID, liked: true, likeEvent: 'SAD' });
  await press('Read again');
  screen.getByRole('button', { name: '8 Likes' });

  await actAs(/FACULTY/);
  await press(UNDO);
  screen.getByRole('button', { name: 'Like' });
  screen.getByRole('button', { name: '7 Likes' });
  expect(backend.requestsTo(LIKE).at(-1)?.body).toEqual({
    userId: 'user-erik-faculty',
    entityId: ID,
    liked: false,
    likeEvent: 'LOVE',
  });
  await press('Read again');
  screen.getByRole('button', { name: '7 Likes' });
  screen.getByRole('button', { name: 'Like' });
});

test('an older answer about a reaction does not undo it', async () => {
  const backend = await open('linked');
  const release = backend.hold('/backend/like/check');
  await actAs(/Mira Solberg/);
  await press('Like');
  await press('Support');
  await release();
  await press('Read again');
  screen.getByRole('button', { name: UNDO });
});

test('a reaction that cannot be taken back stays, and the user is told', async () => {
  const backend = await open('linked');
  jest.spyOn(console, 'warn').mockImplementation();
  await press('Like');
  await press('Support');
  backend.misbehave(LIKE, { status: 503 }, 1);

  await press(UNDO);
  screen.getByText('Failed to take your reaction back.');
  await press('OK');
  screen.getByRole('button', { name: UNDO });
  screen.getByRole('button', { name: '7 Likes' });
});

test('nobody reacts or comments without an approved account', async () => {
  const backend = await open('unverified');
  for (const event of ['press', 'longPress']) {
    fireEvent(screen.getByRole('button', { name: 'Like' }), event);
    await settled();
    screen.getByText(/^Only Zentrovia-approved users/);
    expect(screen.queryByRole('button', { name: 'Celebrate' })).toBeNull();
    await press('OK');
  }
  await press('Comment');
  screen.getByText(/^Only Zentrovia-approved users/);
  expect(backend.requestsTo(LIKE)).toEqual([]);
});

test('accounts that could not be read are read again when they are needed', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await open('linked', (backend) => backend.misbehave('/post/get/associated/entity', { status: 503 }, 1));
  await press('Like');
  screen.getByText(/^Your accounts are not loaded yet/);
  await press('OK');
  await press('Like');
  screen.getByRole('button', { name: 'Celebrate' });
});

test("the comments are not closed over a comment's edit that was put aside", async () => {
  await open('candidate');
  await press(/^\d+ Comments/);
  const field = screen.getByPlaceholderText('Add a comment...');
  fireEvent.changeText(field, 'Well said');
  fireEvent(field, 'submitEditing');
  await settled();

  await press('Edit or delete');
  jest.useFakeTimers();
  await press('Edit');
  await passTime(500);
  jest.useRealTimers();
  fireEvent.changeText(screen.getByDisplayValue('Well said'), 'Well said, all of it');
  pressBackKey();
  for (const leave of [() => press('Close'), async () => pressBackKey()]) {
    await leave();
    screen.getByText('Are you sure you want to go back?');
    await press('No');
  }
  await press('Close');
  await press('Yes');
  expect(screen.queryByPlaceholderText('Add a comment...')).toBeNull();
});
