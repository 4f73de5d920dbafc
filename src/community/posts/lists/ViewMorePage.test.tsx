import { fireEvent, screen } from '@testing-library/react-native';
import type { PostListTitle } from '@/core/navigation/routes';
import { passTime, press, settled } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { ViewMorePage } from './ViewMorePage';

const EDIT = '/backend/post/edit';

const open = (account: AccountName, title: PostListTitle) =>
  renderScreen('ViewMore', ViewMorePage, { account, params: { title } });

const menus = () => screen.queryAllByRole('button', { name: 'Post menu' });

async function openMenu(index: number) {
  fireEvent.press(menus()[index]);
  await settled();
}

test('a declined post can be handed in again, each pending one deleted', async () => {
  jest.useFakeTimers();
  const { backend } = await open('candidate', 'My Pending Posts');
  expect(menus()).toHaveLength(3);

  await openMenu(0);
  expect(screen.queryByRole('button', { name: 'Appeal' })).toBeNull();
  await press('Delete');
  await passTime(800);
  await press('Confirm');
  expect(menus()).toHaveLength(2);

  await openMenu(0);
  await press('Appeal');
  await passTime(800);
  fireEvent.changeText(screen.getByPlaceholderText('Write something here...'), 'A better text');
  await press('Update');
  await passTime(500);
  screen.getByText('Your post has been updated successfully!');
  expect(backend.requestsTo(EDIT)).toHaveLength(1);
  await press('OK');
  screen.getByText('A better text');
  await openMenu(0);
  expect(screen.queryByRole('button', { name: 'Appeal' })).toBeNull();
});

test('an institute has no list of pending posts, and a list may be empty', async () => {
  await open('institute', 'Top Rated Posts');
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  expect(menus()).toHaveLength(0);
  await press('Saved Posts', 'tab');
  screen.getByText('No Posts Uploaded!');
});
