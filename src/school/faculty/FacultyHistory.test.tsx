import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { FacultyHistory } from './FacultyHistory';

const tomas = { id: 'faculty-tomas', firstName: 'Tomas', lastName: 'Ferreira', subjectsList: [{ name: 'Science' }] };

test('a history that did not come says so, and can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('FacultyHistory', FacultyHistory, {
    account: 'institute',
    params: { facultyData: tomas },
    prepare: ({ misbehave }) => misbehave('/faculty/history/list', { status: 503 }),
  });
  screen.getByText('The records could not be loaded.');
  backend.clear();
  await press('Try again');
  expect(screen.getAllByText('Class 5').length).toBeGreaterThan(0);
});
