import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { JuniorReporter } from './JuniorReporter';
import { SchoolNewsEvents } from './SchoolNewsEvents';
import { SpotLight } from './SpotLight';

const NEWS = '/post/unauth/getNewsFeed';
const JUNIOR = '/post/junior/reporter';
const SPOTLIGHT = '/post/student/spotlight';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const post = (id: string, fields = {}) => ({ id, slug: id, postType: 'POST', username: id, ...fields });
const listOf = (...content: object[]) => ({ reply: { statusCode: 200, body: { content } } });
const shown = () =>
  screen.queryAllByRole('button', { name: /^Read More/ }).map((button) => button.props.accessibilityLabel);

test('the tab chosen last decides, however late the others are answered', async () => {
  const { backend } = await renderScreen('SchoolNewsEvents', SchoolNewsEvents);
  const asked = () => backend.requestsTo(NEWS).map(({ query }) => query.newsFeedType);
  expect(asked()).toEqual(['PHOTOS']);

  backend.misbehave(NEWS, listOf(post('a video')), 1);
  const answerVideos = backend.hold(NEWS);
  await press('Videos', 'tab');
  backend.misbehave(NEWS, listOf(post('a text')), 1);
  await press('Posts', 'tab');
  await answerVideos();
  expect(shown()).toEqual(['Read More: a text']);

  backend.misbehave(NEWS, { status: 503 }, 1);
  await press('Documents', 'tab');
  expect(asked()).toEqual(['PHOTOS', 'VIDEOS', 'QUOTE', 'DOCUMENTS']);
  // Nothing of the tab before is left.
  expect(shown()).toEqual([]);
  await press('Try again');
  expect(shown()).not.toEqual([]);
});

test('a feed without posts says so', async () => {
  await renderScreen('SchoolNewsEvents', SchoolNewsEvents, {
    prepare: ({ misbehave }) => misbehave(NEWS, { reply: { statusCode: 200, body: {} } }),
  });
  screen.getByText(/^Oops! It looks like there's no data to/);
});

test.each<{ who: string; account?: AccountName; reader: string; opened: object }>([
  { who: 'a visitor', reader: 'undefined', opened: { name: 'FeedDetailsUnauth', params: { slug: 'one' } } },
  {
    who: 'a student',
    account: 'candidate',
    reader: 'user-mira',
    opened: { name: 'FeedDetails', params: { slug: 'one' } },
  },
])('$who reads the junior reporters and opens a post', async ({ account, reader, opened }) => {
  const { backend, route } = await renderScreen('JuniorReporter', JuniorReporter, {
    account,
    prepare: ({ misbehave }) => misbehave(JUNIOR, listOf(post('one'))),
  });
  expect(backend.requestsTo(JUNIOR).map(({ query }) => query.postRequestingUserId)).toEqual([reader]);
  await press('Read More: one');
  expect(route()).toEqual(opened);
});

test('the spotlight goes on page by page to its last, and asks again for one that failed', async () => {
  const pageOf = (id: string) => ({
    reply: {
      statusCode: 200,
      body: { content: [post(id, { studentClass: 'seven', instituteName: id })], totalPages: 2 },
    },
  });
  const { backend } = await renderScreen('SpotLight', SpotLight, {
    // The newest order counts. The first page does not fill the screen, so that the next is asked for at once.
    prepare({ misbehave }) {
      misbehave(SPOTLIGHT, { status: 503 }, 2);
      misbehave(SPOTLIGHT, pageOf('first'), 1);
    },
  });
  screen.getByRole('button', { name: 'Class : 7, first' });
  screen.getByText('More students could not be loaded.');

  backend.misbehave(SPOTLIGHT, pageOf('second'), 1);
  await press('Try again');
  screen.getByRole('button', { name: 'Class : 7, second' });
  expect(backend.requestsTo(SPOTLIGHT).map(({ query }) => query.page)).toEqual(['0', '1', '1']);
});
