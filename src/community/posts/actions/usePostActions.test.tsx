import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import type { Post } from '@/core/records/posts';
import { actingUserId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { passTime, press } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { useIdentities } from '../identities/useIdentities';
import { usePostEligibility } from '../usePostEligibility';
import { documentTitle } from './editedPost';
import { PostActionDialogs } from './PostActionDialogs';
import { usePostActions } from './usePostActions';

const EDIT = '/backend/post/edit';
const DELETE = '/backend/post/delete/';
const REPORT = '/backend/report/add';
const ELIGIBLE = '/recommend/users/get-post-eligibility-status';
const REVIEWS = '/subscription/valid/entity-permission';

/** One of Mira's. */
const text: Post = {
  id: 'post-22',
  entityType: 'POST',
  postType: 'POST',
  attachmentIds: [],
  images: [],
  description: 'I came last',
  instituteId: 'school-riverbend',
};

function Feed() {
  const session = useSession();
  const { mayPost } = usePostEligibility(session && actingUserId(session));
  const { actions, dialogs } = usePostActions({ identities: useIdentities(session), mayPost, place: 'feed' });
  return (
    <>
      <Button title="Edit the text" onPress={() => actions.edit(text)} />
      <Button title="Delete the text" onPress={() => actions.remove(text)} />
      <Button title="Delete another" onPress={() => actions.remove({ ...text, id: 'post-21' })} />
      <Button title="Report" onPress={() => actions.report(text)} />
      <PostActionDialogs {...dialogs} />
    </>
  );
}

async function open(account: AccountName, prepare?: (backend: Backend) => unknown) {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  return (await renderScreen('CommunityFeeds', Feed, { account, params: {}, prepare })).backend;
}

const write = (words: string) => fireEvent.changeText(screen.getByPlaceholderText('Write something here...'), words);

test('a text stays until it has been taken', async () => {
  const backend = await open('candidate');
  await press('Edit the text');
  write('Changed');
  for (const path of [REVIEWS, EDIT]) {
    backend.misbehave(path, { status: 503 }, 1);
    await press('Update');
    screen.getByDisplayValue('Changed');
    screen.getByText('Something went wrong');
  }
  await press('Update');
  await passTime(1000);
  screen.getByText('Your post has been updated successfully!');
  expect(backend.requestsTo(EDIT)).toHaveLength(2);
});

test('one post after the other can be deleted, however slow the answers are', async () => {
  const backend = await open('candidate');
  const answer = backend.hold(DELETE);
  for (const title of ['Delete the text', 'Delete another']) {
    await press(title);
    await passTime(1000);
    await press('Confirm');
  }
  await answer();
  expect(backend.requestsTo(DELETE)).toHaveLength(2);
});

test('only a document has a title to send', () => {
  const titleOf = (attachmentType: 'PDF' | 'IMAGE') =>
    documentTitle({ ...text, attachmentIds: [{ attachmentType, title: 'Minutes' }] });
  expect([documentTitle(text), titleOf('IMAGE'), titleOf('PDF')]).toEqual(['', '', 'Minutes']);
});

test('only an answer of the backend keeps somebody from posting; a failed check can be repeated', async () => {
  // At the opening of the screen, and at the first press.
  const backend = await open('sibling', ({ misbehave }) => misbehave(ELIGIBLE, { status: 503 }, 2));
  await press('Edit the text');
  write(' ');
  await press('Update');
  screen.getByText('Something went wrong');
  await passTime(1000);
  screen.getByDisplayValue(' ');

  await press('Update');
  await passTime(1000);
  screen.getByText('Posting Restricted');
  expect(backend.requestsTo(EDIT)).toEqual([]);
});

test('a report that was not taken stays open with its text', async () => {
  const backend = await open('candidate');
  await press('Report');
  await press('Others', 'radio');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('Write the details...'), ' Rude ');
  backend.misbehave(REPORT, { status: 503 }, 1);
  await press('Submit');
  screen.getByText('The report could not be sent. Please try again.');
  screen.getByDisplayValue(' Rude ');

  await press('Submit');
  expect(backend.requestsTo(REPORT).at(-1)?.body).toMatchObject({ reason: 'OTHERS', description: 'Rude' });
  screen.getByText(/^Your request has been taken/);
});
