import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ForumLink } from '@/core/navigation/routes';
import { press, settled } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { ForumView } from './ForumView';
import { UnauthForumView } from './UnauthForumView';

const READ = '/forum/getBySlug';
const REPORT = '/backend/report/add';
const RATE = '/recommend/recommended/summary-feedback';

const late = { id: 'forum-1', slug: 'should-schools-start-an-hour-later-1' };
/** Only schools take part in it. */
const schoolsOnly = { id: 'forum-22', slug: 'report-cards-without-marks-would-you-22' };

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const open = (account: AccountName, item: ForumLink, prepare?: (backend: Backend) => unknown) =>
  renderScreen('ForumView', ForumView, { account, params: { item }, prepare });

const likeBar = () => screen.getAllByRole('button', { name: 'Like' })[0];

test('the second of two accounts may react where the first may not, and what is being written stays', async () => {
  const { backend, goBack } = await open('linked', schoolsOnly);
  fireEvent.press(likeBar());
  await settled();
  screen.getByText(/institute-approved users/);
  await press('OK');

  fireEvent.changeText(screen.getByPlaceholderText('Add a comment...'), 'We tried it');
  await press(/^Acting as/);
  await press(/^Riverbend School/);
  act(() => navigationRef.navigate('OpenFromWeb'));
  await goBack();
  screen.getByRole('button', { name: /^Acting as Riverbend School/ });
  screen.getByDisplayValue('We tried it');
  expect(backend.requestsTo(READ).at(-1)?.query.requestingUserId).toBe('user-riverbend');
  await press('Take the reaction back');
  fireEvent.press(likeBar());
  await settled();
  screen.getByRole('button', { name: 'Celebrate' });
});

test('an answer about the forum before does not come back', async () => {
  let release = async () => {};
  await open('candidate', late, (backend) => {
    release = backend.hold(READ);
  });
  act(() => navigationRef.navigate('ForumView', { item: schoolsOnly }));
  await settled();
  await release();
  screen.getByRole('header', { name: /^Report cards without marks/ });
  expect(screen.queryByText(/start an hour later/)).toBeNull();
});

test('a reported forum is read for whoever signed in, where the accounts do not come', async () => {
  const { backend } = await open('faculty', { slug: late.slug, entityId: late.id, id: 'report-1' }, ({ misbehave }) =>
    misbehave('/post/get/associated/entity', { status: 503 }),
  );
  screen.getByRole('header', { name: 'Should schools start an hour later?' });
  screen.getByText(/^Half past seven/);
  expect(backend.requestsTo('/backend/forum/related/').map(({ path }) => path)).toContain(
    '/backend/forum/related/forum-1',
  );
});

test('a summary is asked for anew each time, and rated once', async () => {
  const { backend } = await open('candidate', late);
  backend.misbehave('/recommend/recommended/entity-summarize', { reply: { status: 200, data: [] } }, 1);
  await press('Generate Summary');
  screen.getByText('There is no summary of this forum yet.');
  await press('Try again');
  screen.getByText('Was this summary helpful?');
  await press('Dislike');
  expect(screen.queryByText('Was this summary helpful?')).toBeNull();

  await press('Close');
  backend.misbehave('/recommend/recommended/entity-summarize', { reply: { status: 200, data: [] } }, 1);
  await press('Generate Summary');
  screen.getByText(/^There is no newer summary/);
  screen.getByText(/Answers so far/);
});

test('of two opinions of a summary the last one counts', async () => {
  const { backend } = await open('candidate', late);
  await press('Generate Summary');
  const answer = backend.hold(RATE);
  // The summary stands above the forum's own bar.
  fireEvent.press(screen.getAllByRole('button', { name: 'Like' })[0]);
  await settled();
  await press('Dislike');
  await answer();
  const sent = backend.requestsTo(RATE).flatMap(({ body }) => body ?? []);
  expect(sent).toMatchObject([{ eventType: 'LIKE' }, { eventType: 'DISLIKE' }]);
});

test('a report or deletion that failed says so, and can be sent again', async () => {
  const { backend } = await open('faculty', late);
  backend.misbehave(REPORT, { status: 503 }, 1);
  await press('Forum menu');
  await press('Report');
  await press('Fake, spam or scam', 'radio');
  await press('Submit');
  screen.getByText('The report could not be sent. Please try again.');
  await press('Submit');
  screen.getByText(/appropriate action will be taken/);
  expect(backend.requestsTo(REPORT).at(-1)?.body).toMatchObject({ entityId: late.id, entityType: 'FORUM' });
  await press('OK');

  backend.misbehave('/backend/forum/delete', { status: 503 }, 1);
  await press('Forum menu');
  await press('Delete');
  await press('Yes');
  screen.getByText('Something went wrong');
});

test('a visitor reads a forum, and is asked to sign in for the rest', async () => {
  const { backend, route, goBack } = await renderScreen('UnauthForumView', UnauthForumView, {
    params: { item: late },
    prepare: ({ misbehave }) => misbehave(READ, { status: 503 }, 1),
  });
  await press('Try again');
  screen.getByText(/^Half past seven/);
  expect(screen.queryByRole('button', { name: 'Generate Summary' })).toBeNull();
  for (const name of ['Like', 'Comment', /^\d+ Likes$/]) {
    await press(name);
    expect(route()).toEqual({ name: 'loginType', params: { filter: true, header: true } });
    await goBack();
  }
  expect(backend.requestsTo(READ).at(-1)?.query).toMatchObject({ requestingUserId: 'undefined' });
});

test.each([
  ['a member', 'ForumView', ForumView, 'candidate'],
  ['a visitor', 'UnauthForumView', UnauthForumView, undefined],
] as const)('opened without a forum, the page says so to %s', async (_, name, component, account) => {
  await renderScreen(name, component, { account });
  screen.getByText('There is no forum to show here.');
});
