import { fireEvent, screen } from '@testing-library/react-native';
import { type PickedFile, pickPictures } from '@/device/pickFile';
import { passTime, press } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { PostPopup } from './PostPopup';

jest.mock('@/device/pickFile', () => ({ pickPictures: jest.fn() }));

const onPosted = jest.fn();
const Page = () => <PostPopup murmo={false} permission={{ candidate: true }} onPosted={onPosted} />;

function picture(name: string): PickedFile {
  const file = new File([name], name, { type: 'image/png' });
  return { uri: `file:///${name}`, name, type: file.type, size: file.size, file };
}

async function write(account: AccountName, text: string, prepare?: (backend: Backend) => void) {
  jest.useFakeTimers();
  const { backend } = await renderScreen('CommunityFeeds', Page, { account, params: {}, prepare });
  await press('Post something new!');
  // Who can create more than posts chooses first.
  if (!screen.queryByLabelText('Text of the post')) {
    await press('Post');
    await passTime(100);
  }
  fireEvent.changeText(screen.getByLabelText('Text of the post'), text);
  return backend;
}

async function post() {
  await press('Post');
  await passTime(500);
}

test('a failure loses nothing, and what was removed while it was sent stays out', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const backend = await write('linked', 'Our trip');
  backend.misbehave('/backend/file/uploadAttachment', { status: 503 }, 1);
  const names = ['a.png', 'b.png', 'd.png', 'e.png', 'f.png'];
  jest
    .mocked(pickPictures)
    .mockResolvedValueOnce([...names, 'one too many.png'].map(picture))
    .mockResolvedValueOnce([picture('c.png')]);
  await press('Images');
  expect(screen.getByText('Only the first 5 pictures were added.')).toBeOnTheScreen();
  await press('OK');
  await post();
  expect(screen.getByText(/upload the failed files again/)).toBeOnTheScreen();
  await press(/^Upload .* again$/);

  const release = backend.hold('/backend/file/uploadAttachment');
  await press('Images');
  await press('Remove c.png');
  await release();

  // A failure may come with an HTTP status of success.
  backend.misbehave('/post/createUpdated', { reply: { statusCode: 200, status: 'FAILED' } }, 1);
  await post();
  await press('OK');
  expect(screen.getByLabelText('Text of the post')).toHaveProp('value', 'Our trip');
  expect(screen.getAllByRole('button', { name: /^Remove/ })).toHaveLength(names.length);

  await post();
  expect(screen.getByText(/pending review/)).toBeOnTheScreen();
  await press('OK');
  expect(onPosted).toHaveBeenCalledTimes(1);
});

test('only a refusal to post shows the notice; a check that failed says so', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const backend = await write('sibling', ' ', ({ misbehave }) =>
    misbehave('/recommend/users/get-post-eligibility-status', { status: 503 }, 2),
  );
  await post();
  await press('OK');
  expect(screen.queryByText('Posting Restricted')).toBeNull();
  await post();
  expect(screen.getByText('Posting Restricted')).toBeOnTheScreen();
  expect(backend.requestsTo('/post/createUpdated')).toHaveLength(0);
});
