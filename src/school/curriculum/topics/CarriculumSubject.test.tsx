import { fireEvent, screen } from '@testing-library/react-native';
import { press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { CarriculumSubject } from './CarriculumSubject';

const ADD = '/chapter/add';
const DELETE = '/chapter/delete';

const params = {
  className: 'Class 3',
  boardId: 'board-national',
  instituteId: 'school-riverbend',
  studentClass: 'THREE',
  curriculumId: 'curriculum-school-riverbend-three',
};
const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('CurriculumSubject', CarriculumSubject, { account: 'institute', params, prepare });

const rows = () => screen.queryAllByRole('button', { name: /^Remove / }).length;

beforeEach(() => {
  // Refused requests are logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test("topics are saved together with those that were there, one of them the school's own", async () => {
  let showSaved = async () => {};
  const { backend } = await open(({ hold }) => {
    showSaved = hold('/chapter/get');
  });
  await press('Add topics to English');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await showSaved();
  expect(rows()).toBe(3);

  await press('+ Topic');
  // Enter creates nothing out of a half-typed name.
  fireEvent.changeText(screen.getByLabelText('Select Topic'), 'r');
  fireEvent(screen.getByLabelText('Select Topic'), 'submitEditing');
  expect(backend.requestsTo('/board/class/subject/chapter/save')).toEqual([]);
  fireEvent.changeText(screen.getByLabelText('Select Topic'), '  Our play');
  backend.misbehave('/board/class/subject/chapter/save', { status: 503 }, 1);
  await press('Create "Our play"');
  await press('OK');
  await press('Create "Our play"');
  expect(rows()).toBe(4);

  backend.misbehave(ADD, { status: 503 }, 1);
  await press('Continue');
  await press('OK');
  expect(rows()).toBe(4);
  await press('Continue');
  expect(backend.requestsTo(ADD).at(-1)?.body).toMatchObject({
    boardClassSubjectChapterId: { length: 4 },
    subjectId: 'subject-english',
  });
  await press('Topics of English');
  expect(rows()).toBe(4);
  screen.getByText('Our play');
});

test('a topic is gone only when the backend has removed it', async () => {
  const { backend } = await open();
  await press('Topics of English');
  const [first] = screen.getAllByRole('button', { name: /^Remove / });
  const name: string = first?.props.accessibilityLabel;
  backend.misbehave(DELETE, { status: 503 }, 1);
  await press(name);
  screen.getByText('Something went wrong');
  expect(rows()).toBe(3);

  await press(name);
  expect(rows()).toBe(0);
  await press('Topics of English');
  expect(rows()).toBe(2);
  expect(screen.queryByRole('button', { name })).toBeNull();
});
