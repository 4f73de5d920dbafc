import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { actAs } from '@/core/session/acting';
import { passTime, press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { profiles } from '../../../backend/data/accounts';
import { CreateQuestionBank } from './CreateQuestionBank';

const SAVE = '/recommend/questionbank/user-question-bank-create';
const ADD_TOPIC = '/board/class/subject/chapter/save';
const FACULTY = '/faculty/get';

const open = (prepare: (backend: Backend) => void = () => {}) =>
  renderScreen('CreateQustionBank', CreateQuestionBank, {
    account: 'faculty',
    prepare: async (backend) => {
      const { id, userId, instituteId, customUrl, firstName, lastName } = profiles.faculty[0] ?? {};
      await actAs({ type: 'FACULTY', id, userId, instituteId, customUrl, firstName, lastName });
      prepare(backend);
    },
  });

async function choosePlace(subject = 'Science') {
  await press('Select Class: Select Class');
  await press('Class 8');
  await press('Select Subject: Select Subject');
  await press(subject);
}

async function chooseTopic(name: string) {
  await press('Select Topic');
  await press(name, 'radio');
}

async function takeFromLibrary(...ids: string[]) {
  const libraryQuestions = ids.map((questionId) => ({
    questionId,
    questionText: `Asked by ${questionId}`,
    options: ['a', 'b'],
    correctOption: 1,
  }));
  act(() => navigationRef.setParams({ libraryQuestions }));
  await settled();
}

test('a refused bank keeps its questions and says why; a created one is left', async () => {
  const { backend } = await open();
  await choosePlace();
  await chooseTopic('Separating mixtures');
  await press('Add');
  await takeFromLibrary('one', 'two');
  await press('Delete Question 1');

  // Some refusals come as a success.
  backend.misbehave(SAVE, { reply: { status: 409, data: 'The bank is closed for today' } }, 1);
  await press('Create Question Bank');
  await press('Yes');
  screen.getByText('The bank is closed for today');
  await press('OK');
  await press('Yes');
  screen.getByText('Question bank created successfully');
  expect(backend.requestsTo(SAVE).at(-1)?.body).toMatchObject({
    className: 'EIGHT',
    subjectName: 'Science',
    topicName: 'Separating mixtures',
    userName: 'Tomas Ferreira',
    questionAnsConfig: [{ referenceId: 'two' }],
  });
});

test('another topic takes the questions away only once that is confirmed and added', async () => {
  await open();
  await choosePlace();
  await chooseTopic('Separating mixtures');
  await press('Add');
  await takeFromLibrary('one');

  await chooseTopic('Separating mixtures');
  await press('Add');
  screen.getByText('Asked by one');

  await chooseTopic('Magnets');
  await press('Confirm');
  // What was agreed to and not done is asked anew.
  await press('Cancel');
  await press('Select Topic');
  await press('Add');
  screen.getByText('Asked by one');
  await press('Confirm');
  expect(screen.queryByText('Asked by one')).toBeNull();

  // Topics belong to their subject.
  await press('Select Subject: Science');
  await press('Mathematics');
  expect(screen.getByLabelText('Topic for Question Bank')).toHaveDisplayValue('0');
  await press('Select Topic');
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});

test('a question that is being changed outlives the switch to another topic', async () => {
  await open();
  await choosePlace();
  await takeFromLibrary('one', 'two');
  // The first topic takes nothing away.
  await chooseTopic('Separating mixtures');
  await press('Add');
  screen.getByText('Asked by one');
  await press('Edit Question 2');
  await chooseTopic('Magnets');
  await press('Confirm');
  await press('Add');
  await press('Save');
  screen.getByText('Asked by two');
  expect(screen.queryByText('Asked by one')).toBeNull();
});

test('a topic of one’s own is typed once, also when it is refused at first', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await open(({ misbehave }) => misbehave(ADD_TOPIC, { status: 503 }, 1));
  await choosePlace();
  await press('Select Topic');
  jest.useFakeTimers();
  await press('+ Topic');
  await passTime(500);
  fireEvent.changeText(screen.getByLabelText('Enter topic name'), ' Shadows at noon ');
  await press('Add');
  screen.getByText('Something went wrong');
  await press('Add');
  expect(screen.getByRole('radio', { name: 'Shadows at noon' })).not.toBeChecked();
});

test('who may publish decides on each question, beginning with what was set last', async () => {
  const record = { visibilityPermissions: ['GLOBAL'], classSectionSubjectList: [] };
  await open(({ misbehave }) => misbehave(FACULTY, { reply: { statusCode: 200, body: record } }));
  const visibility = () => screen.getByRole('switch', { name: 'Global Visibility' });

  await press('+  Question');
  expect(visibility()).toBeChecked();
  fireEvent(visibility(), 'valueChange', false);
  await press('Cancel');
  await press('+  Question');
  expect(visibility()).not.toBeChecked();
});
