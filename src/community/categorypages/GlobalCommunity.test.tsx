import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { GlobalCommunity } from './GlobalCommunity';

const FEED = '/post/getNewsFeed';
const FORUMS = '/forum/unauth/global/list';
const science = { name: 'Science And Technology', title: 'Science And Technology', slug: 'science-and-technology' };

const params = { item: science };
const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('GlobalCommunity', GlobalCommunity, { account: 'faculty', params, prepare });

const count = () => ({
  posts: screen.queryAllByText('Read More').length,
  forums: screen.queryAllByText('Category: SCIENCE AND TECHNOLOGY').length,
});

test('of tabs switched quickly, the last one keeps its own content', async () => {
  const { backend } = await open();
  const releaseVideos = backend.hold(FEED);
  await press('Videos', 'tab');
  await press('Forums', 'tab');
  const last = count();
  expect(last).toEqual({ posts: 0, forums: expect.any(Number) });
  expect(last.forums).toBeGreaterThan(0);
  await releaseVideos();
  expect(count()).toEqual(last);
});

test('a post that does not say of what kind it is stands among the others', async () => {
  const content = [
    { id: 'odd', username: 'Odd' },
    { id: 'usual', username: 'Usual', postType: 'POST', description: 'Hello' },
  ];
  await open(({ misbehave }) => misbehave(FEED, { reply: { statusCode: 200, body: { content, last: true } } }));
  screen.getByText('Unsupported post type');
  screen.getByText('Hello');
});

test('forums that could not be loaded leave no posts behind, and can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await open(({ misbehave }) => misbehave(FORUMS, { status: 503 }, 1));
  expect(count().posts).toBeGreaterThan(0);
  await press('Forums', 'tab');
  expect(count()).toEqual({ posts: 0, forums: 0 });
  await press('Try again');
  expect(count().forums).toBeGreaterThan(0);
});

test('the kind of a filter and what is ticked take effect together, and end with the tab', async () => {
  const { backend } = await open();
  const filters = () => backend.requestsTo(FEED).map(({ query }) => `${query.customFilterType} ${query.customFilter}`);
  const choose = async (kind: string) => {
    await press('Filter the posts');
    await press(kind);
  };
  const before = filters().length;

  await choose('School');
  await press(/^Banyan/, 'checkbox');
  expect(filters()).toHaveLength(before);
  await press('Confirm');
  await choose('Class');
  // Schools are no classes.
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Cancel');
  await choose('Class');
  await press('Class 8', 'checkbox');
  await press('Class 7', 'checkbox');
  await press('Confirm');
  await press('Videos', 'tab');
  expect(filters().slice(before)).toEqual(['institute school-banyan', 'studentClass EIGHT,SEVEN', 'null null']);
});

test('an admin adds a member; what was chosen outlasts a failure', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await open(({ misbehave }) => misbehave('/community-member/create', { status: 503 }, 1));
  await press('About', 'tab');
  await press('+ Members');
  await press('Add Member');
  screen.getByText('Please select at least one user');

  // People are found by their names and listed by their addresses.
  fireEvent.changeText(screen.getByPlaceholderText('Search members...'), 'JONAS');
  await settled();
  await press('jonas@riverbend.example');
  screen.getByText('No members found');
  await press('Add Member');
  screen.getByText('Failed to add member.');
  await press('OK');
  await press('Add Member');

  expect(screen.queryByPlaceholderText('Search members...')).toBeNull();
  screen.getByText(/^Jonas/);
  expect(backend.requestsTo('/community-member/create').map(({ status }) => status)).toEqual([503, 201]);
});

test('a visitor reads the forums, and is asked to sign in for the rest', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { route, goBack } = await renderScreen('GlobalCommunity', GlobalCommunity, { params });
  await press('About', 'tab');
  screen.getByText('Sign in to see the members.');
  await press('Contribution', 'tab');
  await press('Forums', 'tab');
  await press(/^Is it cheating/);
  expect(route().name).toBe('UnauthForumView');
  await goBack();
  await press('Images', 'tab');
  screen.getByText('Sign in to see the posts.');
  await press('Sign In');
  expect(route().name).toBe('entry');
});
