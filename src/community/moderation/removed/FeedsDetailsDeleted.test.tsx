/*
 * Renders the page of a removed post as two accounts and checks that the text and the "no post"
 * message exclude each other. Neither account may get a menu, since the page is for reading.
 */
import { screen } from '@testing-library/react-native';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { FeedsDetailsDeleted } from './FeedsDetailsDeleted';

const TEXT = /^I drew this all by myself/;
const params = { slug: 'i-drew-this-all-by-myself-4-reported', murmo: true };

test.each<[AccountName, boolean]>([
  ['institute', true],
  ['candidate', false],
])('a removed post can be read by those who decide, and by nobody else: %s', async (account, isShown) => {
  // Keeps warnings out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  await renderScreen('FeedDetailsDeleted', FeedsDetailsDeleted, { account, params });

  expect(screen.queryByText(TEXT) !== null).toBe(isShown);
  expect(screen.queryByText('There is no post to show here.') !== null).toBe(!isShown);
  expect(screen.queryByRole('button', { name: 'Post menu' })).toBeNull();
});
