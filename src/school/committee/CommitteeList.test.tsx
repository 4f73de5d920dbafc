import { fireEvent, screen, within } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommitteeList } from './CommitteeList';

const ADD = '/backend/approval/commmittee/add';
const UPDATE = '/backend/approval/commmittee/update';
const STATUS = '/backend/approval/commmittee/update/status';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const open = () => renderScreen('Team', CommitteeList, { account: 'institute' });
const card = (name: string) => within(screen.getByLabelText(name));

/** Fills in the form for a new member, and goes on to the question. */
async function chooseMira() {
  await press('Select User: Select User');
  await press(/Mira Solberg/);
  await press('Class: Select Class');
  await press('Class 8', 'checkbox');
  await press('Done');
  await press('Add');
}

test('a member is added after a first try that failed, without choosing again', async () => {
  const { backend } = await open();
  await press('+ Committee');
  await press('Add');
  screen.getByText('Please select a user');
  screen.getByText('Please select at least one class to proceed');

  await chooseMira();
  backend.misbehave(ADD, { status: 500 }, 1);
  await press('Yes');
  await press('OK');
  screen.getByText('Confirm adding Mira Solberg as a committee member. Proceed?');
  await press('Yes');

  expect(backend.requestsTo(ADD)).toHaveLength(2);
  card('Mira Solberg').getByText('8');
});

test('the classes are sent in the order in which they were picked last', async () => {
  const { backend } = await open();
  await press('+ Committee');
  await chooseMira();
  await press('No');
  await press(/^Class: /);
  await press('Class 5', 'checkbox');
  await press('Class 8', 'checkbox');
  await press('Class 8', 'checkbox');
  await press('Done');
  await press('Add');
  await press('Yes');
  expect(backend.requestsTo(ADD)[0]?.body).toMatchObject({ studentClass: ['FIVE', 'EIGHT'] });
});

test('somebody who has joined meanwhile is not added again: the reason shows, and the form is empty', async () => {
  const { backend } = await open();
  await press('+ Committee');
  await chooseMira();
  backend.misbehave(ADD, { status: 409, reply: { status: '409 CONFLICT', message: 'Already there' } }, 1);
  await press('Yes');
  screen.getByText('Already there');
  await press('OK');

  screen.getByText('Add Committee Member');
  screen.getByRole('button', { name: 'Select User: Select User' });
});

test('a member is disabled only once the backend has done so', async () => {
  const { backend } = await open();
  backend.misbehave(STATUS, { status: 503 }, 1);
  await press('Disable Tomas Ferreira');
  await press('Yes');
  await press('OK');
  await press('No');
  card('Tomas Ferreira').getByText('Active');

  await press('Disable Tomas Ferreira');
  await press('Yes');
  card('Tomas Ferreira').getByText('Inactive');
  expect(screen.getByRole('button', { name: 'Edit Tomas Ferreira' })).toBeDisabled();
});

test('a member gets other classes, and everybody is shown again', async () => {
  const { backend } = await open();
  fireEvent.changeText(screen.getByLabelText('Search for name'), 'TOMAS');
  expect(screen.queryByLabelText('Erik Solberg')).toBeNull();

  await press('Edit Tomas Ferreira');
  await press('Remove Class 5');
  await press('Update');
  await press('Yes');
  expect(backend.requestsTo(UPDATE)).toHaveLength(1);
  card('Tomas Ferreira').getByText('7, 8');
  screen.getByLabelText('Erik Solberg');
});

test('without a board of education the school completes its profile first', async () => {
  const { backend, route } = await open();
  backend.misbehave('/institute/get-by-customurl', { reply: { statusCode: 200, body: { id: 'school-riverbend' } } });
  await press('+ Committee');
  await press('Update Now');
  expect(route().name).toBe('InstitudeProfileEdit');
});
