import { act, fireEvent, screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { leaveFor } from '@/ui/leaving/unsavedWork';
import { accounts } from '../../../backend/data/accounts';
import { Curriculum } from './Curriculum';

const PREFIX = '/institute/update-assignment-prefix';
const CREATE = '/curriculum/create';
const SUBJECTS = '/board/class/subject/list';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('Curriculum', Curriculum, { account: 'institute', prepare });

beforeEach(() => {
  // Refused requests are logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('the assessment prefix is three letters, and fixed once it is saved', async () => {
  const { backend } = await open(({ forgetPrefixes }) => forgetPrefixes());
  await press('Assessment Prefix: none yet');
  await press('Continue');
  screen.getByText('Please enter assessment prefix');
  fireEvent.changeText(screen.getByLabelText('Assessment Prefix'), '1r i');
  await press('Continue');
  screen.getByText('Assessment prefix should be minimum 3 characters long');
  fireEvent.changeText(screen.getByLabelText('Assessment Prefix'), 'r1ive');
  await press('Continue');

  backend.misbehave(PREFIX, { status: 503 }, 1);
  await press('Proceed');
  await press('OK');
  await press('Proceed');
  expect(backend.requestsTo(PREFIX).at(-1)?.body).toEqual({ assignmentPrefix: 'RIV', id: 'school-riverbend' });
  expect(screen.getByRole('button', { name: 'Assessment Prefix: RIV' })).toBeDisabled();
});

test('a class is added after a first try that failed, and then cannot be added again', async () => {
  const { backend } = await open();
  await press('+ Class & Subjects');
  await press('Continue');
  screen.getByText('Please select a class.');
  screen.getByText('Please select atleast one subject');

  await press('Class: Select Class');
  await press('Class 12');
  await press('Subject: Select Subject');
  await press('Physics', 'checkbox');
  await press('English', 'checkbox');
  await press('Done');
  backend.misbehave(CREATE, { status: 503 }, 1);
  await press('Continue');
  await press('OK');
  await press('Continue');
  const [failed, saved] = backend.requestsTo(CREATE);
  expect(saved?.body).toEqual(failed?.body);
  await press('Edit subjects of Class 12');
  screen.getByRole('button', { name: 'Remove Physics' });
  await press('Close');

  await press('+ Class & Subjects');
  await press('Class: Select Class');
  await press('No options');
  await press('Continue');
  screen.getByText('Please select a class.');
});

test('a subject that the board has given up is not sent; a refusal is told and keeps the choice', async () => {
  const subject = (key: string) => ({
    id: `board-national-three-${key}`,
    subjectId: `subject-${key}`,
    subjectName: key,
  });
  const { backend } = await open(({ misbehave }) => {
    misbehave(SUBJECTS, { reply: { statusCode: 200, body: [subject('hindi'), subject('english')] } });
    misbehave(CREATE, { status: 409, reply: { statusCode: 409, message: 'An assessment needs Science' } }, 1);
  });
  await press('Edit subjects of Class 3');
  await press('Continue');
  screen.getByText('An assessment needs Science');
  await press('OK');
  await press('Remove hindi');
  await press('Continue');
  expect(backend.requestsTo(CREATE).map(({ body }) => body)).toMatchObject([
    { studentClass: 'THREE', subjectIds: ['board-national-three-english', 'board-national-three-hindi'] },
    { studentClass: 'THREE', subjectIds: ['board-national-three-english'] },
  ]);
  expect(screen.queryByText('Edit Subjects')).toBeNull();
});

test('a class is not asked for subjects while those it has are not known', async () => {
  await open(({ misbehave }) => misbehave(SUBJECTS, { status: 503 }, 1));
  await press('Edit subjects of Class 3');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Try again');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});

test('a school without a board is led to its profile', async () => {
  const { board: _, ...body } = accounts.institute.user;
  const { route } = await open(({ misbehave }) =>
    misbehave('/institute/get-by-customurl', { reply: { statusCode: 200, body } }),
  );
  await press('+ Class & Subjects');
  screen.getByText('Please update your profile to proceed');
  await press('Update Now');
  expect(route().name).toBe('InstitudeProfileEdit');
});

test('subjects that were put back are left without a question', async () => {
  await open();
  await press('Edit subjects of Class 3');
  const [first, ...others] = screen.getAllByRole('button', { name: /^Remove / });
  const name = String(first?.props.accessibilityLabel).replace('Remove ', '');
  expect(others).not.toEqual([]);
  await press(`Remove ${name}`);
  await press(/^Subject: /);
  await press(name, 'checkbox');
  await press('Done');
  act(() => leaveFor(() => {}));
  expect(screen.queryByText('Are you sure you want to go back?')).toBeNull();
});
