/*
 * Renders post bodies from raw records and checks what each kind shows and how its viewer behaves.
 * The records pass through readPost first, so the tests cover the reading of a post together with
 * its display. The snackbar host is mounted beside the body because a failed download is told of
 * there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { readPost } from '@/core/records/posts';
import { downloadFile } from '@/device/downloadFile';
import { press, settled } from '@/testing/actions';
import { SnackbarHost } from '@/ui/snackbar';
import { PostBody } from './PostBody';

// Replaces the download with a mock, which the last test makes fail.
jest.mock('@/device/downloadFile');

/**
 * The provider draws its children only once it knows its measures, and in a test nothing measures
 * them.
 */
const noEdges = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

async function show(contents: object) {
  // The contents come last, so a test can replace the type or the description given here.
  const post = readPost({ id: 'a', postType: 'POST', description: 'The text', ...contents });
  if (!post) throw new Error('Not a post');
  render(
    <SafeAreaProvider initialMetrics={noEdges}>
      <NavigationContainer>
        <PostBody post={post} />
        <SnackbarHost />
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await settled();
}
const pictures = (count: number) =>
  Array.from({ length: count }, (_, n) => ({ attachmentUrl: `http://x.example/${n}` }));

// COVER_IMAGE has no case of its own in PostBody and takes the default one. The article's 30 words
// have to come out shortened: at least ten of them, with three dots at the end.
test.each([
  [{ attachmentType: 'COVER_IMAGE' }, 'The text'],
  [{ postType: 'ARTICLE', title: 'A headline', description: `<p>${'word '.repeat(30)}</p>` }, /^(word ){10,}.*\.\.\.$/],
  [{ attachmentType: 'PDF' }, 'The text'],
  [{ attachmentType: 'VIDEO' }, 'The text'],
])('%j shows its text', async (contents, text) => {
  await show(contents);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('five pictures: the fourth tells of one more, which the viewer reaches', async () => {
  await show({ attachmentType: 'IMAGE', attachmentIds: pictures(5) });
  expect(screen.queryByRole('button', { name: 'Picture 5 of 5' })).toBeNull();
  expect(screen.getByText('1+')).toBeOnTheScreen();

  // Opens the viewer at index 3; one step leads to index 4, the last, where Next is gone.
  await press('Picture 4 of 5');
  await press('Next');
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Previous' })).toBeOnTheScreen();
});

test('the pages of a document go round, and its full view keeps the page', async () => {
  // The attachment carries plain addresses here, not objects as pictures do.
  const relatedImages = pictures(3).map(({ attachmentUrl }) => attachmentUrl);
  await show({ attachmentType: 'PDF', attachmentIds: [{ relatedImages }] });
  // From the first page a step back wraps round to the third.
  await press('Previous page');
  await press('Page 3 of 3');
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  // This attachment names no file to download, so the button is left out.
  expect(screen.queryByRole('button', { name: 'Download' })).toBeNull();

  // In the viewer this moves the shared index from 2 to 1.
  await press('Previous');
  await press('Close');
  expect(screen.getByRole('button', { name: 'Page 2 of 3' })).toBeOnTheScreen();
});

test('a document that cannot be downloaded is told of', async () => {
  jest.mocked(downloadFile).mockRejectedValue(new Error('404'));
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await show({
    attachmentType: 'PDF',
    attachmentIds: [{ relatedImages: ['http://x.example/1'], pdfDownloadableImage: 'http://x.example/a.pdf' }],
  });
  await press('Page 1 of 1');
  await press('Download');
  expect(screen.getByRole('alert')).toHaveTextContent(/could not be downloaded/);
  // The viewer was closed before the download began.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
