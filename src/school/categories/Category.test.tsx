import { screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { Category } from './Category';

const ALL = '/institute-class/get-all-class-categories';
const SAVE = '/institute-class/save-category';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('Category', Category, { account: 'institute', prepare });

const titles = () => screen.getAllByRole('button', { name: /^Edit / }).map((each) => each.props.accessibilityLabel);

beforeEach(() => {
  // Refused requests are logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('classes stand in their order; one that the school does not have can still be removed', async () => {
  const body = ['TWELVEONWARDS', 'TEN', 'three', 'FOUR'].map((studentClass) => ({
    studentClass,
    categoryTypeList: ['ART', 'WORLD'],
  }));
  await open(({ misbehave }) => misbehave(ALL, { reply: { statusCode: 200, body } }));
  expect(titles()).toEqual(['Edit Name not found', 'Edit Class 4', 'Edit Class 10', 'Edit Name not found']);
  await press('+ Category');
  await press('Class: Select Class');
  expect(screen.queryByRole('button', { name: 'Class 3' })).toBeNull();
  screen.getByRole('button', { name: 'Class 5' });
});

test('a class gets its categories after a first try that failed', async () => {
  const { backend } = await open();
  await press('+ Category');
  await press('Class: Select Class');
  await press('Class 4');
  await press('Categories: Select Category');
  await press('World', 'checkbox');
  await press('Done');
  await press('Add');
  screen.getByText('Please select minimum two categories');
  await press('Categories: Select Category');
  await press('Science', 'checkbox');
  await press('Done');
  backend.misbehave(SAVE, { status: 503 }, 1);
  await press('Add');
  await press('OK');
  await press('Add');
  expect(backend.requestsTo(SAVE).at(-1)?.body).toEqual({
    instituteId: 'user-riverbend',
    studentClass: 'FOUR',
    categoryTypeList: ['WORLD', 'SCIENCE'],
  });
  expect(titles()).toContain('Edit Class 4');

  await press('Edit Class 4');
  await press('Remove SCIENCE');
  await press('Update');
  screen.getByText('Please select minimum two categories');
});

test('a class that is in use stays, and the reason is told', async () => {
  await open();
  await press('Remove Class 8');
  await press('Yes');
  screen.getByText('This class gets a newsletter with these categories');
  await press('OK');
  expect(titles()).toContain('Edit Class 8');

  await press('Remove Class 9');
  await press('Yes');
  expect(titles()).not.toContain('Edit Class 9');
});
