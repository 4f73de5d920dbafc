import { fireEvent, screen, within } from '@testing-library/react-native';
import { queryClient } from '@/core/api/queryClient';
import { getInstitudeId, getuserId } from '@/core/session';
import { actAs } from '@/core/session/acting';
import { sessionStore } from '@/core/session/sessionStore';
import { store } from '@/core/store';
import { passTime, press, pressBackKey, settled } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../backend/data/accounts';
import { Profile } from './Profile';

const { linked, reader } = accounts;
const STATUS = '/profile/deletion/status';

const open = (account: 'linked' | 'reader', prepare?: (backend: Backend) => unknown) =>
  renderScreen('Profile', Profile, { account, prepare });

const stored = async () => ({
  user: (await sessionStore.getUserDetails())?.userId,
  previousUser: (await sessionStore.getPreviousUserDetails())?.userId,
});

beforeEach(() => {
  jest.useFakeTimers();
});

test('signing out needs no connection, and leaves nothing of the user', async () => {
  const { backend, route } = await open('linked');
  expect(store.getState().userCustomUrlData.data?.userId).toBe(linked.user.userId);
  backend.disconnect();
  jest.spyOn(console, 'warn').mockImplementation();

  await press('Sign Out');
  pressBackKey();
  await settled();
  expect(screen.queryByText('Are you sure you want to logout?')).toBeNull();
  expect(await stored()).toEqual({ user: linked.user.userId });

  await press('Sign Out');
  await press('Yes');
  expect(await stored()).toEqual({});
  await passTime(500);
  expect(route().name).toBe('Landing');
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(JSON.stringify(store.getState())).not.toContain('erik');
});

test('somebody acts for a school; a failed look-up says so, and a second press does nothing', async () => {
  const { backend, route } = await open('linked');
  await press('Switch profile');
  backend.misbehave('/institute/get-by-customurl', { status: 503 }, 1);
  jest.spyOn(console, 'warn').mockImplementation();
  const [school] = screen.getAllByRole('button', { name: 'Riverbend School' });
  fireEvent.press(school);
  await settled();
  expect(await stored()).toEqual({ user: linked.user.userId });
  await press('OK');

  const answer = backend.hold('/institute/get-by-customurl');
  fireEvent.press(screen.getAllByRole('button', { name: 'Riverbend School' })[0]);
  fireEvent.press(screen.getByRole('button', { name: /^Jonas Solberg/ }));
  await settled();
  await answer();
  expect(await sessionStore.getUserDetails()).toMatchObject({
    type: 'INSTITUTE',
    adminId: 'admin-erik',
    instituteId: 'school-riverbend',
  });
  expect([await getuserId(), await getInstitudeId()]).toEqual([linked.user.userId, 'school-riverbend']);
  expect(backend.requestsTo('/user/get-by-customurl')).toEqual([]);
  await passTime(500);
  expect(route().name).toBe('HomeBase');
});

test('an administrator who has been switched off is given back the own account', async () => {
  const { route } = await open('linked', async ({ misbehave }) => {
    await actAs({
      ...accounts.institute.user,
      type: 'INSTITUTE',
      adminId: 'admin-erik',
      instituteId: 'school-riverbend',
    });
    misbehave('/institute/admin/getById', { reply: { status: '200 OK', body: { status: 'DISABLE' } } });
  });
  expect(await stored()).toEqual({ user: linked.user.userId });
  await passTime(300);
  expect(route().name).toBe('HomeBase');
});

test('another profile becomes the primary one, once the backend takes it', async () => {
  const { backend, route } = await open('linked');
  await press('Switch profile');
  fireEvent.press(screen.getAllByRole('button', { name: 'Make Primary' }).at(-1));
  await passTime(200);
  backend.misbehave('/user/update_default_profile', { status: 500 }, 1);
  jest.spyOn(console, 'warn').mockImplementation();
  await press('Yes');
  await press('OK');
  await press('Yes');
  const [, accepted] = backend.requestsTo('/user/update_default_profile');
  expect(accepted).toMatchObject({ status: 202, query: { userId: 'user-jonas' } });
  await passTime(500);
  expect(route().name).toBe('HomeBase');
});

test('an account is to be deleted, and then not; what fails on the way is said', async () => {
  const { backend } = await open('reader');
  const askFor = async () => {
    await press('Delete My Account');
    await press('Others', 'radio');
    expect(screen.getByRole('button', { name: 'Proceed' })).toBeDisabled();
    fireEvent.changeText(screen.getByPlaceholderText('Write your reason'), 'Moving on ');
    await press('Proceed');
  };
  jest.spyOn(console, 'warn').mockImplementation();
  backend.misbehave('/profile/deletion', { status: 500 });
  await askFor();
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  await press('OK');
  backend.clear();

  await askFor();
  expect(screen.getByText(/^Your profile deletion request has been received/)).toBeOnTheScreen();
  await press('OK');
  expect(backend.requestsTo('/profile/deletion/request').at(-1)?.body).toEqual({
    userId: reader.user.userId,
    reason: 'OTHER',
    description: 'Moving on ',
  });
  expect(screen.getByText('72hrs 00mins 00secs')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Delete My Account' })).toBeDisabled();
  expect(store.getState().status.value).toBe(false);

  await press('Cancel Request');
  await press('Yes');
  expect(screen.queryByText(/permanently deleted in/)).toBeNull();
  expect(store.getState().status.value).toBe(true);
});

test.each([
  [5000, 'Landing'],
  [0, 'Profile'],
])('a countdown from %i ms that ends while the phone sleeps leads to %s', async (timeLeftForDeletion, expected) => {
  const { route } = await open('reader', ({ misbehave }) =>
    misbehave(STATUS, { reply: { status: '200 OK', body: { deletionAllowed: false, timeLeftForDeletion } } }),
  );
  expect(screen.getByText(/permanently deleted in/)).toBeOnTheScreen();
  jest.setSystemTime(Date.now() + 60_000);
  await passTime(1000);
  await passTime(500);
  expect(route().name).toBe(expected);
  expect(store.getState().status.value).toBe(expected === 'Landing' ? 'idle' : false);
});

/** Each row's name in its place, also of those that are still to come. */
const rows = () =>
  screen.getAllByRole(/^(button|progressbar)$/).map((row) => {
    const isPlace = row.props.accessibilityRole === 'progressbar';
    return isPlace ? undefined : within(row).queryAllByText(/\w/)[0]?.props.children;
  });

test.each<[AccountName, string[]]>([
  ['candidate', ['/user/candidateStatus']],
  ['institute', ['/magazine/config/is-magazine-applicable']],
])('answers that come late move nothing in the menu of the account "%s"', async (account, others) => {
  const answers: (() => Promise<void>)[] = [];
  await renderScreen('Profile', Profile, {
    account,
    prepare({ hold, misbehave }) {
      misbehave('/forum/permission', { reply: { statusCode: 200, body: { create: true } } });
      for (const path of [...others, '/forum/permission', '/faq_category']) answers.push(hold(path));
    },
  });
  const early = rows();
  expect(early).toEqual(expect.arrayContaining(['Profile', 'Analytics', 'Sign Out', undefined]));

  for (const answer of answers) await answer();
  const late = rows();
  expect(late).toEqual(early.map((name, place) => name ?? late[place]));
  expect(late).toEqual(expect.arrayContaining(['Manage Post', 'School Magazine', 'Help Center']));
});
