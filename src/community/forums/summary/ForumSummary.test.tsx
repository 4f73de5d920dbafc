import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { ForumSummary } from './ForumSummary';

const LIST = '/forum/list';
const DELETE = '/backend/forum/delete';

const titles = () => screen.getAllByText('Title: ').length;
const buttons = (name: string) => screen.queryAllByRole('button', { name }).length;

async function removeFirst() {
  fireEvent.press(screen.getAllByRole('button', { name: 'Delete' })[0]);
  await settled();
  await press('Yes');
}

test.each<[who: string, account: AccountName, manages: boolean]>([
  ['an institute', 'institute', true],
  ['a student of the committee', 'sibling', true],
  ['another student', 'candidate', false],
])('%s reads the forums; only those who look after them add, edit and delete', async (_, account, manages) => {
  await renderScreen('ForumSummary', ForumSummary, { account });

  expect(titles()).toBe(13);
  expect([buttons('+ Add'), buttons('Edit'), buttons('Delete')]).toEqual(manages ? [1, 13, 13] : [0, 0, 0]);
});

test('a forum is deleted while the list is still being read: none of the others is missing', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let showFirstPage = async () => {};
  const { backend } = await renderScreen('ForumSummary', ForumSummary, {
    account: 'institute',
    prepare: ({ hold }) => {
      showFirstPage = hold(LIST);
    },
  });
  backend.misbehave(LIST, { status: 503 });
  await showFirstPage();
  screen.getByText('More forums could not be loaded.');
  expect(titles()).toBe(5);

  backend.clear();
  await removeFirst();
  expect(titles()).toBe(12);

  backend.misbehave(DELETE, { status: 503 }, 1);
  await removeFirst();
  screen.getByText('Something went wrong');
  expect(titles()).toBe(12);
});
