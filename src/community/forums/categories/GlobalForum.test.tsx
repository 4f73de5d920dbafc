import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { GlobalForum } from './GlobalForum';
import { UnauthGlobalForum } from './UnauthGlobalForum';

const CATEGORIES = '/backend/post/community/stats';

test('a student sees the forums of the own school, and is told so', async () => {
  const { backend, route } = await renderScreen('GlobalForum', GlobalForum, {
    account: 'candidate',
    params: { murmo: true },
  });
  screen.getByText(/^You are viewing as CANDIDATE of Riverbend School$/);
  expect(backend.requestsTo(CATEGORIES)).toMatchObject([{ status: 200, query: { forumView: 'true' } }]);

  await press('All');
  expect(route()).toEqual({ name: 'GlobalForumDetails', params: { murmo: true } });
});

test('a visitor asks without a name and stays among the pages for visitors', async () => {
  const { backend, route } = await renderScreen('ForumUnauth', UnauthGlobalForum);
  expect(screen.queryByText(/viewing as/)).toBeNull();
  expect(backend.requestsTo(CATEGORIES)).toMatchObject([
    { query: { instituteId: 'undefined', requestingUserId: 'undefined' } },
  ]);

  await press('Art And Craft');
  expect(route()).toMatchObject({ name: 'UnauthForumDetails', params: { item: { slug: 'art-and-craft' } } });
});
