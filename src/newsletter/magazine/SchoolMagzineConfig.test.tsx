import { fireEvent, screen, within } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { SchoolMagzineConfig } from './SchoolMagzineConfig';

const STATUS = '/magazine/config/update-status';
const CREATE = '/magazine/config/create';

const open = () => renderScreen('SchoolMagzineConfig', SchoolMagzineConfig, { account: 'institute' });

beforeEach(() => {
  // Refused requests are logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a switch whose change failed goes back and says so', async () => {
  const { backend } = await open();
  const mira = () => within(screen.getByLabelText('Mira Solberg'));
  const turn = async (on: boolean) => {
    fireEvent(mira().getByRole('switch'), 'valueChange', on);
    await settled();
  };
  backend.misbehave(STATUS, { status: 503 }, 1);
  await turn(false);
  mira().getByText('ACTIVE');
  screen.getByText(/Something went wrong/);

  await turn(false);
  mira().getByText('INACTIVE');
});

test('a magazine is given to somebody without one, for classes without one, and survives a failed try', async () => {
  const { backend } = await open();
  await press('Set Up');
  await press('Select User: Select User');
  expect(screen.queryByRole('button', { name: /Mira Solberg.*Candidate/ })).toBeNull();
  await press(/Jonas Solberg/);
  await press('Class: Select Class');
  expect(screen.queryByRole('checkbox', { name: 'Class 8' })).toBeNull();
  await press('Class 9', 'checkbox');
  await press('Done');

  backend.misbehave(CREATE, { status: 503 }, 1);
  await press('Continue');
  await press('Continue');
  within(screen.getByLabelText('Jonas Solberg')).getByText('9');
  expect(screen.queryByText('Set Up Magazine Configuration')).toBeNull();
});
