import { fireEvent, screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { NewsDetails } from './NewsDetails';

const newsData = [1, 2, 3].map((number) => ({ _id: `article-${number}`, header: `Article ${number}` }));

const open = (account?: AccountName) =>
  renderScreen('NewsDetails', NewsDetails, { account, params: { item: newsData[0], newsData } });

const offered = () =>
  ['Back', 'Save', 'Share', 'Report', 'Start a discussion'].filter((name) => screen.queryByRole('button', { name }));

test('a visitor may read and share, and nobody asks what else', async () => {
  const { backend } = await open();
  expect(offered()).toEqual(['Back', 'Share']);
  expect(backend.requests).toEqual([]);
});

test('an institute may do everything, and a save that was refused leaves no mark', async () => {
  const { backend } = await open('institute');
  expect(offered()).toEqual(['Back', 'Save', 'Share', 'Report', 'Start a discussion']);

  backend.misbehave('/recommend/users/user-bookmark/', { reply: { status: 500 } }, 1);
  await press('Save');
  expect(offered()).toContain('Save');
  await press('Save');
  expect(screen.getByRole('button', { name: 'Remove from saved items' })).toBeOnTheScreen();
});

test('a swipe judges the article and brings the next, and one down takes back the last without a word', async () => {
  const { backend } = await open('reader');
  const swipe = async (header: string, actionName: string) =>
    fireEvent(await screen.findByText(header), 'accessibilityAction', { nativeEvent: { actionName } });

  await swipe('Article 1', 'left');
  await swipe('Article 2', 'down');
  await swipe('Article 1', 'down');
  // The deck goes round.
  await swipe('Article 3', 'right');
  await screen.findByText('Article 1');
  expect(backend.requestsTo('/recommend/users/article-view/').map(({ body }) => body)).toMatchObject([
    { articleId: 'article-1', eventType: 'DISLIKE', userId: 'user-noor' },
    { articleId: 'article-3', eventType: 'LIKE', userId: 'user-noor' },
  ]);
});
