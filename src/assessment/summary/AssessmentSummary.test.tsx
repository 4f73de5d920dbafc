/*
 * Runs the assessment list as a school and as a teacher against a test backend. The school's tests
 * are about searching and filtering, the teacher's about copying, drafts, downloads and opening
 * the forms. Each test opens the screen through one of the two helpers, whose `prepare` can change
 * the backend's answers before the list is first asked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/core/store';
import { setRemainingTime, setStatus } from '@/core/store/accountDeletion';
import { downloadFile } from '@/device/downloadFile';
import { actAsTeacher } from '@/testing/actAsTeacher';
import { passTime, press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { AssessmentSummary } from './AssessmentSummary';

// Resolves to 'opened', so a download counts as done without touching a device.
jest.mock('@/device/downloadFile', () => ({ downloadFile: jest.fn(async () => 'opened') }));

const SCHOOL_LIST = '/assignment/institute/list';
const LIST = '/assignment/list';
const PREFIX = '/institute/get-assignment-prefix';

beforeEach(() => {
  // Typing is followed by a wait before the search is sent, and the fake clock lets the tests skip
  // it.
  jest.useFakeTimers();
  // What is refused on purpose is also logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

const openAsSchool = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('AssessmentSummary', AssessmentSummary, { account: 'institute', prepare });

const openAsTeacher = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('AssessmentSummary', AssessmentSummary, {
    account: 'faculty',
    prepare: async (backend) => {
      // Comes before the test's own preparation, which can then rely on the teacher's role being
      // set.
      await actAsTeacher();
      await prepare?.(backend);
    },
  });

/**
 * The query form gives an empty list where nothing matches instead of throwing, so a test can
 * expect no cards.
 */
const cards = () => screen.queryAllByRole('button', { name: /^Details of/ });

async function search(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText(/^Search for/), text);
  // Without this the text would stand in its field and no request would go out.
  await passTime(500);
}

test('a school finds what the newest search asks for, whichever answer comes last', async () => {
  const { backend } = await openAsSchool();
  // Holds back the answer to the first search until the second has been sent and answered.
  const answerFirst = backend.hold(SCHOOL_LIST);
  await search('tomas');
  await search('nobody of that name');
  // The late answer for "tomas" arrives now and must not replace the empty result of the newer
  // search.
  await answerFirst();
  expect(cards()).toEqual([]);
  screen.getByText('There are no records to display');

  await press('Class: All');
  await press('Class 8');
  // The name stays in its field, but a new class is asked for as a whole.
  expect(backend.requestsTo(SCHOOL_LIST).at(-1)?.query).toMatchObject({ studentClass: 'EIGHT', facultyName: '' });
  expect(cards().length).toBeGreaterThan(0);
});

test('a school opens the answers of a candidate whom it searched for', async () => {
  const { route } = await openAsSchool();
  await press('Search by: Search by Faculty');
  await press('Search by Candidate');
  await search('mira');
  // The fallback satisfies the type of an index that may be missing; with no card, the press on
  // "View answers" would fail the test.
  fireEvent.press(cards()[0] ?? screen.root);
  await press('View answers');
  // The candidate comes from the listed item, while `userData` describes the school that looks.
  expect(route()).toMatchObject({
    name: 'StudentAssessmentDetails',
    params: { assignmentData: { username: 'Mira Solberg' }, userData: { type: 'INSTITUTE' } },
  });
});

test('a list that fails after a choice says so, and leaves the choice to be changed', async () => {
  const { backend } = await openAsSchool();
  // One refusal only, so the retry below gets through.
  backend.misbehave(SCHOOL_LIST, { status: 503 }, 1);
  await press('Class: All');
  await press('Class 8');
  // A failed list must not pass for an empty one.
  expect(screen.queryByText('There are no records to display')).toBeNull();
  screen.getByText('The assessments could not be loaded.');
  await press('Try again');
  // The retry keeps the class that was chosen before the failure.
  screen.getByRole('button', { name: 'Class: Class 8' });
  expect(cards().length).toBeGreaterThan(0);
});

/** A list of one, which belongs to a teacher. */
const only = (assessment: object) => (backend: Backend) =>
  backend.misbehave(LIST, {
    reply: { statusCode: 200, body: { content: [{ id: 'one', studentClass: ['FIVE', 'SIX'], ...assessment }] } },
  });

// The two kinds differ in what they are about: a subject, or the mark of having been made from a
// newsletter. That mark alone must lead the copy to the other form.
test.each([
  ['Science', { subject: { name: 'Science' } }, 'CreateAssessment'],
  ['the news', { faculty: { assessementCreateFromNewsletter: true } }, 'CreateNewsAssessment'],
])('a copy of an assessment about %s opens in the form that made it', async (_, about, form) => {
  const { route } = await openAsTeacher(only({ code: 'RBS1', assignmentStatus: 'COMPLETED', ...about }));
  await press(/^Details of/);
  await press('More');
  await press('Copy');
  expect(route()).toMatchObject({ name: form, params: { assessmentId: 'one', formSubmitType: 'COPY' } });
});

test('a draft has nothing to show yet, and is gone on with', async () => {
  const { route } = await openAsTeacher(only({ assignmentStatus: 'DRAFT' }));
  await press(/^Details of/);
  // With no count in the item the label reads "Appeared: 0". The buttons are there but disabled.
  for (const name of ['View', 'Download', 'Appeared: 0']) expect(screen.getByRole('button', { name })).toBeDisabled();
  // The menu with Copy is missing altogether.
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
  await press('Draft');
  expect(route()).toMatchObject({ name: 'CreateAssessment', params: { assessmentId: 'one', formSubmitType: 'DRAFT' } });
});

test('an assessment is downloaded once, with its answers where they are wanted', async () => {
  // Months count from 0, so 2 is March, and the file name below gets 05-Mar-2026.
  jest.setSystemTime(new Date(2026, 2, 5));
  await openAsTeacher(only({ code: 'RBS1', assignmentStatus: 'COMPLETED' }));
  await press(/^Details of/);
  await press('Download');
  await press('Do you want answer key?', 'checkbox');
  // Found once and pressed twice with no wait between, so the second press comes before the first
  // download has settled.
  const yes = screen.getByRole('button', { name: 'Yes' });
  fireEvent.press(yes);
  fireEvent.press(yes);
  await settled();
  // Comparing the whole list of calls proves that there was just one. The name joins the subject,
  // here the one for the news, the day and both classes; the ticked box shows as
  // `answerRequired=true`.
  expect(jest.mocked(downloadFile).mock.calls).toEqual([
    [
      expect.stringMatching(/\?assignmentId=one&userId=user-tomas-faculty&answerRequired=true$/),
      'Current_Affairs_05-Mar-2026_FIVE,SIX.pdf',
      expect.objectContaining({ Authorization: expect.any(String) }),
    ],
  ]);
});

test.each([
  ['Assessment', 'CreateAssessment'],
  ['Current Affairs Assessment', 'CreateNewsAssessment'],
])('"%s" opens its form', async (name, form) => {
  const { route } = await openAsTeacher();
  // The choice of forms appears only after Create is pressed.
  expect(screen.queryByRole('button', { name })).toBeNull();
  await press('Create');
  await press(name);
  expect(route()).toMatchObject({ name: form, params: { assessmentId: null, formSubmitType: 'CREATE' } });
});

// Each row has a cause, the message it must bring up and the step that sets the cause up.
test.each<[string, RegExp, (backend: Backend) => unknown]>([
  ['the school has no prefix', /^Assessment Prefix code is not updated/, ({ forgetPrefixes }) => forgetPrefixes()],
  ['the prefix cannot be asked for', /went wrong/, ({ misbehave }) => misbehave(PREFIX, { status: 503 })],
  [
    'the account is being deleted',
    /permanently deleted in 2 minutes 5 seconds\./,
    () =>
      act(() => {
        // 125,000 milliseconds are the 2 minutes and 5 seconds of the message. The dispatches run
        // inside `act` because the screen is already mounted.
        store.dispatch(setStatus(false));
        store.dispatch(setRemainingTime(125_000));
      }),
  ],
])('no form opens while %s', async (_, message, prepare) => {
  const { backend, route } = await openAsTeacher();
  // Runs after the screen has opened, unlike the preparation in the other tests, so the obstacle
  // arises while the list is in view.
  await prepare(backend);
  await press('Create');
  await press('Assessment');
  screen.getByText(message);
  // The message alone is not enough: the app must also have stayed on the list.
  expect(route().name).toBe('AssessmentSummary');
});
