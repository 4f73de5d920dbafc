/*
 * Checks on the saved items screen that pressing one bookmark twice removes one article and sends
 * one request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { SaveItem } from './SaveItem';

test('a removed article goes, and a second press on its bookmark asks for nothing more', async () => {
  const { backend } = await renderScreen('SavedItem', SaveItem, { account: 'candidate' });
  const bookmarks = () => screen.queryAllByRole('button', { name: 'Remove from saved items' });
  const before = bookmarks();
  const [first] = before;
  // Nothing is awaited between the presses, so the second one comes before the first request has
  // been answered.
  if (first) {
    fireEvent.press(first);
    fireEvent.press(first);
  }
  await settled();
  expect(screen.getByText('Unsaved Successfully!')).toBeOnTheScreen();
  expect(bookmarks()).toHaveLength(before.length - 1);
  expect(backend.requestsTo('/recommend/users/user-bookmark/')).toHaveLength(1);
});
