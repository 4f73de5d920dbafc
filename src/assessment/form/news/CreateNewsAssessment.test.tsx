import { fireEvent, screen } from '@testing-library/react-native';
import { actAsTeacher } from '@/testing/actAsTeacher';
import { passTime, press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CreateNewsAssessment } from './CreateNewsAssessment';

// The backend refuses one of the requests.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const SUGGESTIONS = '/daily-news/recommended/data';
const UPDATE = '/assignment/update-for-newsletter';

async function openUpdate() {
  const { backend } = await renderScreen('CreateNewsAssessment', CreateNewsAssessment, {
    account: 'faculty',
    params: { formSubmitType: 'SCHEDULE', assessmentId: 'assessment-news-next', facultyId: null },
    prepare: actAsTeacher,
  });
  jest.useFakeTimers();
  return backend;
}

async function openSuggestions() {
  await press(/^Set News Date Range/);
  await press('Submit');
  await passTime(500);
}

const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

test('a deleted question can be picked again from the same list', async () => {
  const backend = await openUpdate();
  await press('Delete Question 2');
  await press('Update Assessment');
  screen.getByText('Minimum 3 questions are required.');

  await openSuggestions();
  expect(backend.requestsTo(SUGGESTIONS)).toHaveLength(0);
  expect(ticked()).toBe(2);
  await press('Add');
  screen.getByText(/^The number of questions selected doesn’t match the required count. Please select 3 /);
  await press('Select top 3', 'checkbox');
  await press('Add');

  backend.moveClock(3 * 24 * 60 * 60);
  await press('Update Assessment');
  await press('Yes');
  screen.getByText('This assessment has begun already');
  await press('OK');
  screen.getByText('Question 3');
  expect(backend.requestsTo(UPDATE)).toMatchObject([
    { body: { id: 'assessment-news-next', categories: ['WORLD', 'SCIENCE'] } },
  ]);
});

test('another number of questions takes back what was picked, and asks for other news', async () => {
  const backend = await openUpdate();
  fireEvent.changeText(screen.getByLabelText('No of Questions'), '2');
  await settled();
  expect(screen.queryByText('Question 1')).toBeNull();

  await openSuggestions();
  expect(backend.requestsTo(SUGGESTIONS)).toHaveLength(1);
  expect(ticked()).toBe(0);
  await press('Select top 2', 'checkbox');
  await press('Add');
  screen.getByText('Question 2');
});

test('a day that was tapped and cancelled takes nothing back', async () => {
  await openUpdate();
  await press(/^Set News Date Range/);
  await press('Month before');
  await press(/^10 /);
  await press('Cancel');

  await openSuggestions();
  expect(ticked()).toBe(4);
  await press('Cancel');
  screen.getByText('Question 3');
});
