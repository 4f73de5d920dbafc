/*
 * Checks the library screen of one community. The first test calls `tabLabel` directly with
 * made-up counts; the others render the screen against a test backend that records requests and
 * can be told to fail, and press through it as a member or a visitor would.
 */
import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommunityDetails } from './CommunityDetails';
import { CommunityDetailsUnauth } from './CommunityDetailsUnauth';
import { tabLabel } from './libraryTabs';

const POSTS = '/post/community/library';
const params = { item: { slug: 'art-and-craft' } };

// Images add up to 4 + 3 = 7, while for videos only the first row counts, giving 2 and not 2 + 5.
// Documents and Forum come to zero, so their labels carry no number.
test('a tab counts its kind, images over all their rows', () => {
  const counts = [
    { type: 'IMAGE', postCount: 4 },
    { type: 'VIDEO', postCount: 2 },
    { type: 'IMAGE', postCount: 3 },
    { type: 'VIDEO', postCount: 5 },
    { type: 'PDF' },
  ];
  const labels = (['Images', 'Videos', 'Documents', 'Forum'] as const).map((tab) => tabLabel(tab, counts));
  expect(labels).toEqual(['Images (7)', 'Videos (2)', 'Documents', 'Forum']);
});

test('a topic narrows everything; what fails leaves nothing of the topic before', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('CommunityDetails', CommunityDetails, { account: 'faculty', params });
  expect(screen.getAllByRole('button', { name: /^Read More/ })).not.toHaveLength(0);
  // The first rendering asked with the topic "all". Those requests have to go, or the check for
  // EVENTS at the end would meet them.
  backend.requests.length = 0;

  // Only one request fails, so "Try again" succeeds. In between, no post of the former topic may
  // remain.
  backend.misbehave(POSTS, { status: 503 }, 1);
  await press('Open the library panel');
  await press('Events');
  expect(screen.queryByRole('button', { name: /^Read More/ })).toBeNull();
  await press('Try again');
  expect(screen.queryByText('The posts could not be loaded.')).toBeNull();

  // Posts, forums and counts must each carry both the community's slug and the chosen topic, the
  // repeated request included.
  const asked = [POSTS, '/forum/unauth/global/list', '/backend/post/library/count_by_type'];
  for (const { query } of asked.flatMap((path) => backend.requestsTo(path)))
    expect(query).toMatchObject({ communityCategory: 'art-and-craft', category: 'EVENTS' });
});

// A visitor is sent to sign in on opening a post, but may read a forum, in a screen of its own.
test.each([
  ['a member', CommunityDetails, 'CommunityDetails', 'faculty', 'FeedDetails', 'ForumView'],
  ['a visitor', CommunityDetailsUnauth, 'CommunityDetailsUnauth', undefined, 'loginType', 'UnauthForumView'],
] as const)('%s opens a post and a forum', async (_, component, name, account, postRoute, forumRoute) => {
  const { route, goBack } = await renderScreen(name, component, { account, params });
  await press(screen.getAllByRole('button', { name: /^Read More/ })[0]?.props.accessibilityLabel);
  expect(route().name).toBe(postRoute);
  await goBack();

  // This works only after going back, as opening the post has left the library screen.
  await press(/^Forum/, 'tab');
  await press('What is the worst thing you have ever made, and where is it now?');
  expect(route().name).toBe(forumRoute);
});
