import { fireEvent, screen } from '@testing-library/react-native';
import { passTime, press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { AdminList } from './AdminList';

const ADD = '/institute/admin/add';
const REMOVE = '/institute/admin/remove';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('Team', AdminList, { account: 'institute', prepare });

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test('an administrator is added after a first try that failed, with the calling code that is shown', async () => {
  const { backend } = await open();
  jest.useFakeTimers();
  await press('+ Admin');
  fireEvent.changeText(screen.getByLabelText('Email'), 'Noor@riverbend.example');
  await passTime(500);
  expect(screen.getByLabelText('First Name')).toHaveProp('readOnly', true);

  backend.misbehave(ADD, { status: 503 }, 1);
  await press('Add');
  expect(screen.getByText('Are you sure you want to add Noor Haddad as an admin?')).toBeOnTheScreen();
  await press('Yes');
  await press('OK');
  await press('Yes');
  expect(backend.requestsTo(ADD)).toMatchObject([
    { status: 503 },
    { status: 201, body: { email: 'Noor@riverbend.example', countryCode: '1', mobile: '5550100104' } },
  ]);
  // In sight, wherever the backend lists the newest.
  expect(screen.getAllByRole('button', { name: /^(Remove|Invite) / })[0]).toHaveAccessibleName('Remove Noor Haddad');

  // Somebody who has been asked already: the form is there again after the reason.
  await press('+ Admin');
  fireEvent.changeText(screen.getByLabelText('Email'), 'noor@riverbend.example');
  await passTime(500);
  await press('Add');
  await press('Yes');
  expect(screen.getByText('This person has been asked already')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByLabelText('Email')).toHaveProp('value', 'noor@riverbend.example');
});

test('"Yes" removes once, however often it is pressed', async () => {
  const { backend } = await open();
  await press('Remove Leena Varghese');
  const answer = backend.hold(REMOVE);
  const yes = screen.getByRole('button', { name: 'Yes' });
  fireEvent.press(yes);
  fireEvent.press(yes);
  await settled();
  await answer();
  expect(backend.requestsTo(REMOVE)).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Remove Leena Varghese' })).toBeDisabled();
});

test('a school without a board is sent to its profile first', async () => {
  const { route } = await open(({ misbehave }) =>
    misbehave('/institute/get-by-customurl', { reply: { statusCode: 200, status: '200 OK', body: { id: 'x' } } }),
  );
  await press('+ Admin');
  await press('Update Now');
  expect(route().name).toBe('InstitudeProfileEdit');
});
