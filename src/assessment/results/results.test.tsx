/*
 * Runs the result screens against a test backend, as a candidate and as a school. Each test opens
 * one screen with an account and route params, presses through it by the labels a user meets, and
 * checks what is shown, what was asked of the backend or where the app went. Downloads are mocked,
 * so the calls to them can be read.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { downloadFile } from '@/device/downloadFile';
import { passTime, press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../../backend/data/accounts';
import { AppearedDetails } from './AppearedDetails';
import { getAssignmentWiseStudentList } from './api';
import { Appeared } from './appeared/Appeared';
import { AssessmentDetails } from './details/AssessmentDetails';
import { StudentAssessmentDetails } from './StudentAssessmentDetails';

jest.mock('@/device/downloadFile');

/**
 * Paths by which the tests find their requests at the backend, or make them fail.
 */
const RESULTS = '/assignment/student/list_assignment_wise';
const ANSWERS = '/assignment/completed_question_list_for_student';
/**
 * The attempt that most tests here look at; each adds to the params what it needs.
 */
const mixtures = { id: 'assessment-mixtures', code: 'RIV1005' };

// The percent of 66.666 must be rounded to two places, which gives 66.67.
test('a student reviews an attempt, and downloads what explains a wrong answer', async () => {
  jest.mocked(downloadFile).mockResolvedValue('opened');
  await renderScreen('StudentAssessmentDetails', StudentAssessmentDetails, {
    account: 'candidate',
    params: {
      assignmentData: { ...mixtures, percent: 66.666 },
      userData: { ...accounts.candidate.user, type: 'CANDIDATE' },
    },
  });
  screen.getByText('Mira Solberg');
  screen.getByText('% Scored : 66.67%');

  await press(/^Question 01/);
  // A right answer needs no explanation.
  expect(screen.queryByRole('button', { name: 'View Answer' })).toBeNull();
  // The fourth question has an explanation with a file that is neither a picture nor a PDF, hence
  // "Download document" below.
  await press(/^Question 04/);
  await press('View Answer');
  await press('Download document');
  // The dialog has closed by itself once the download was pressed.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  // The saved name carries eight digits and six digits as its stamp, and keeps the ending of the
  // address.
  expect(downloadFile).toHaveBeenCalledWith(
    expect.stringMatching(/\.csv$/),
    expect.stringMatching(/^Question_Attachment_\d{8}_\d{6}\.csv$/),
  );
  screen.getByText('File downloaded successfully');
});

// The viewer's account and the candidate differ here, so a mix-up of the two would show in the
// name or in the query.
test("a school sees whose result it is, not its own name, and asks for that candidate's answers", async () => {
  const { backend } = await renderScreen('StudentAssessmentDetails', StudentAssessmentDetails, {
    account: 'institute',
    params: {
      assignmentData: { ...mixtures, userId: 'user-mira', username: 'Mira Solberg', zentroviaId: 'ZEN1001' },
      userData: { ...accounts.institute.user, type: 'INSTITUTE' },
    },
  });
  screen.getByText('Mira Solberg');
  screen.getByText('Zentrovia ID : ZEN1001');
  // The last request must carry the candidate's id, not the school's.
  expect(backend.requestsTo(ANSWERS).at(-1)?.query).toMatchObject({ userId: 'user-mira' });
});

test('answers that did not come can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('AppearedDetails', AppearedDetails, {
    account: 'institute',
    params: { data: { ...mixtures, userId: 'user-mira', username: 'Mira Solberg' } },
    // The first request for the answers is refused, while the name still shows, as it comes from
    // the params.
    prepare: ({ misbehave }) => misbehave(ANSWERS, { status: 503 }),
  });
  screen.getByText('Mira Solberg');
  // Takes the refusal back, so that the retry can succeed.
  backend.clear();
  await press('Try again');
  screen.getByText('Question 1');
});

/**
 * The names on the buttons in the order of the rows, which is how the sorting is checked.
 */
const candidates = () =>
  screen.getAllByRole('button', { name: /^View / }).map((button) => button.props.accessibilityLabel);

test('results are sorted by score, and found by name and class together; a return starts afresh', async () => {
  jest.useFakeTimers();
  const { backend, route, goBack } = await renderScreen('Appeared', Appeared, {
    account: 'institute',
    params: { item: { ...mixtures, studentClass: ['EIGHT'] } },
  });
  // Kept for two later checks: that sorting changes the order, and that a return brings this one
  // back.
  const asSent = candidates();
  await press('Total Score');
  const search = { instituteId: accounts.institute.user.id, assignmentId: mixtures.id };
  // Asked without name or class, so the expected order is worked out from the full list and not
  // read off the screen.
  const rows = await getAssignmentWiseStudentList({ ...search, username: undefined, studentClass: undefined });
  const best = [...rows].sort((one, other) => other.marks - one.marks).map(({ username }) => `View ${username}`);
  expect(candidates()).toEqual(best);
  // Had the rows come sorted already, the check above would prove nothing.
  expect(asSent).not.toEqual(best);

  await press('Class: All');
  await press('Class 8');
  fireEvent.changeText(screen.getByPlaceholderText('Search for candidate'), 'Mira');
  // Lets the wait after typing run out on the fake clock, so the search is sent.
  await passTime(500);
  // Both filters must be in the same request.
  expect(backend.requestsTo(RESULTS).at(-1)?.query).toMatchObject({ studentClass: 'EIGHT', username: 'Mira' });

  await press('View Mira Solberg');
  expect(route()).toMatchObject({ name: 'AppearedDetails', params: { data: { userId: 'user-mira' } } });
  await goBack();
  // Neither the sorting nor the chosen class outlives the visit to the other screen.
  expect(candidates()).toEqual(asSent);
  screen.getByRole('button', { name: 'Class: All' });
});

test('an assessment that has not begun can be changed from its details', async () => {
  const { route } = await renderScreen('AssessmentDetails', AssessmentDetails, {
    account: 'institute',
    params: { assignmentId: 'assessment-integers-next', code: 'RIV1004' },
  });
  await press('View Question 1');
  await press('View Question 2');
  // One at a time is open.
  expect(screen.getAllByRole('button', { name: 'Close' })).toHaveLength(1);

  await press('Edit');
  // The params gave no faculty id, so this one must come from the loaded detail.
  expect(route()).toMatchObject({
    name: 'CreateAssessment',
    params: { assessmentId: 'assessment-integers-next', formSubmitType: 'SCHEDULE', facultyId: 'faculty-tomas' },
  });
});
