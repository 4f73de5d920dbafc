import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CommitteeHistory } from './CommitteeHistory';

const HISTORY = '/backend/approval/commmittee/history';
const data = { instituteId: 'school-riverbend', userId: 'user-tomas-faculty', username: 'Tomas Ferreira' };

test('a history that did not come can be asked for again, and shows the classes of each period', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('CommitteeHistory', CommitteeHistory, {
    account: 'institute',
    params: { data },
    prepare: ({ misbehave }) => misbehave(HISTORY, { status: 503 }),
  });
  screen.getByText('Error: Failed to load data.');

  backend.clear();
  await press('Try again');
  screen.getByText('Class 5\nClass 7\nClass 8');
  screen.getByText('Class 8');
  // Only the latest period has no end yet.
  screen.getByText('-');
});
