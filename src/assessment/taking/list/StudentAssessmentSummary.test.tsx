/*
 * Drives the assessment list against a test backend: the way through the gate to an attempt, the
 * refusals on that way, attempts left on the device, and the change of status. `open` renders the
 * screen for the candidate after `prepare` has set up backend and device, and `openWith` adds a
 * kept attempt to that. The tests then press buttons and check the text, the route and the
 * requests that were recorded.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { isConnected } from '@/device/network';
import { passTime, press, pressBackKey, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../../../backend/data/accounts';
import { initiateAssignment } from '../api';
import { NOT_SENT } from '../handIn';
import { keptAttempts } from '../keptAttempts';
import { newAttempt } from '../openAttempt';
import type { Attempt } from '../rules';
import { StudentAssessmentSummary } from './StudentAssessmentSummary';

// Connected unless a test says otherwise, because `begin` asks for the connection before it sends
// the initiation.
jest.mock('@/device/network', () => ({ isConnected: jest.fn(async () => true) }));

const INITIATION = '/assignment/submit/initiate';
/**
 * Some tests call the API and the store directly with these ids. They must belong to the account
 * that `open` signs in, since kept attempts are looked up by user.
 */
const { userId, instituteId } = accounts.candidate.user;
const assignmentId = 'assessment-rivers';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('StudentAssessmentSummary', StudentAssessmentSummary, { account: 'candidate', prepare });

/** Presses the first "Attempt", as an impatient child does. */
async function pressAttempt() {
  // `getAllByRole` throws when nothing matches, so the default is not reached at run time; it only
  // keeps undefined out of the type.
  const [button = screen.root] = screen.getAllByRole('button', { name: 'Attempt' });
  // Both presses come before the first one's requests have settled, which is when a second step
  // could slip in.
  fireEvent.press(button);
  fireEvent.press(button);
  await settled();
}

beforeEach(() => {
  // What is refused on purpose is also logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('an impatient child starts one attempt, and only with "START NOW"', async () => {
  const { backend, route } = await open();
  await pressAttempt();
  screen.getByText(/^The total assessment duration is 600 seconds\./);
  // Backing out of the dialog must leave the attempt unused: only `startNow` sends the initiation,
  // so none may be recorded yet.
  pressBackKey();
  await settled();
  expect(backend.requestsTo(INITIATION)).toEqual([]);

  await pressAttempt();
  const start = screen.getByRole('button', { name: 'START NOW' });
  fireEvent.press(start);
  fireEvent.press(start);
  await settled();
  expect(backend.requestsTo(INITIATION)).toHaveLength(1);
  expect(route()).toMatchObject({ name: 'StudentAttemptAssessment', params: { assignmentId } });
});

test.each<[string, RegExp | string, (backend: Backend) => unknown]>([
  ['the school wants to see faces', /^Active face detection is required/, ({ requireFaces }) => requireFaces()],
  [
    'the face is not known yet',
    /^Your face verification is pending/,
    ({ requireFaces, misbehave }) => {
      // Both settings are needed, since `obstacleFor` asks about the candidate's face only after
      // the school has said that it requires one. The false below then selects the pending
      // message.
      requireFaces();
      misbehave('/recommend/users/user-image-verification-status', { reply: { status: 200, data: false } });
    },
  ],
  ['it has been attempted', 'Already attempted.', () => initiateAssignment({ assignmentId, instituteId, userId })],
  [
    'the gate cannot be asked',
    /^Something went wrong/,
    ({ misbehave }) => misbehave('/subscription/institute/face-recognition-status', { status: 503 }),
  ],
])('no attempt starts when %s', async (_, message, prepare) => {
  const { backend } = await open(prepare);
  // The row that has been attempted sends an initiation itself while it prepares, so the count is
  // compared with this one instead of with zero.
  const before = backend.requestsTo(INITIATION).length;
  await pressAttempt();
  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'START NOW' })).toBeNull();
  expect(backend.requestsTo(INITIATION)).toHaveLength(before);
});

// The rows cover the ways in which `begin` refuses: a reply whose status is not "201 CREATED", no
// connection, and a request that fails.
test.each<[string, RegExp | string, (backend: Backend) => unknown]>([
  [
    'is refused',
    'Already attempted',
    ({ misbehave }) => misbehave(INITIATION, { reply: { statusCode: 200, status: '200 OK', body: 'old' } }),
  ],
  [
    'is not sent without a connection',
    /there is no connection/,
    () => jest.mocked(isConnected).mockResolvedValueOnce(false),
  ],
  ['gets no answer', /^The assessment could not be opened/, ({ disconnect }) => disconnect()],
])('a start that %s is told, and opens nothing', async (_, message, prepare) => {
  const { backend, route } = await open();
  await pressAttempt();
  // The trouble starts only after the gate has let the candidate through. If the backend were gone
  // earlier, the questions of `obstacleFor` would fail and "START NOW" would not appear.
  prepare(backend);
  await press('START NOW');
  expect(screen.getByText(message)).toBeTruthy();
  expect(route().name).toBe('StudentAssessmentSummary');
});

test('what an attempt has left on the device is continued, or sent when its time is over', async () => {
  const { backend, route } = await open(async () => {
    // Leaves two attempts behind: the first has its two minutes still running, and the second is
    // marked as over because its id differs from `assignmentId`.
    for (const id of [assignmentId, 'assessment-shadows']) {
      const reply = await initiateAssignment({ assignmentId: id, instituteId, userId });
      const start = { assignmentId: id, assignmentTime: { minutes: 2 }, assignmentSubmitId: reply?.body ?? '' };
      const isOver = id !== assignmentId;
      await keptAttempts.keep({ ...newAttempt(start, userId), savedAt: Date.now(), isOver });
    }
  });
  // Gaining focus hands in only the attempt that is over; the other stays on the device and is
  // offered with "Continue".
  expect(backend.requestsTo('/assignment/submit/save')).toMatchObject([
    { status: 202, body: { assignmentId: 'assessment-shadows' } },
  ]);
  await press('Continue');
  expect(route()).toMatchObject({ name: 'StudentAttemptAssessment', params: { assignmentId } });
});

/** Has an attempt on the device before the list opens. */
const openWith = (kept: Partial<Attempt>, prepare?: (backend: Backend) => unknown) =>
  open(async (backend) => {
    const reply = await initiateAssignment({ assignmentId, instituteId, userId });
    const start = { assignmentId, assignmentTime: { minutes: 2 }, assignmentSubmitId: reply?.body ?? '' };
    // `kept` is spread last so that a test can replace the defaults of `newAttempt`, such as
    // `isOver: false`.
    await keptAttempts.keep({ ...newAttempt(start, userId), ...kept });
    // Runs after the initiation, so that a backend told to misbehave cannot spoil the attempt
    // being set up.
    await prepare?.(backend);
  });

test('answers that the backend refuses stay on the device until the candidate has read so', async () => {
  await openWith({ savedAt: Date.now(), isOver: true }, ({ misbehave }) =>
    misbehave('/assignment/submit/save', { reply: { statusCode: 409, message: 'It is closed' } }),
  );
  expect(screen.getByText('This assessment takes no more answers: It is closed')).toBeOnTheScreen();
  // The reason is stored with the attempt, which is removed only when "OK" is pressed.
  expect(await keptAttempts.all(userId)).toMatchObject([{ refusal: 'It is closed' }]);
  await press('OK');
  expect(await keptAttempts.all(userId)).toEqual([]);
});

test('"Send answers" says so when it fails again', async () => {
  await openWith({ savedAt: Date.now(), isOver: true }, ({ misbehave }) =>
    misbehave('/assignment/submit/save', { status: 503 }),
  );
  // Opening the list has already tried to send and met the 503, so this press is a further try.
  await press('Send answers');
  expect(screen.getByText(NOT_SENT)).toBeOnTheScreen();
});

test('an attempt without questions is not offered once the assessment has closed', async () => {
  // `newAttempt` has no questions, and a `closesAt` one millisecond in the past makes `isMissed`
  // true, so the attempt is filtered out although its own two minutes have not run out.
  await openWith({ closesAt: Date.now() - 1 });
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
});

test('a scheduled assessment can be attempted three seconds after its countdown', async () => {
  // Must come before `open`, so that the countdown's interval and clock are the faked ones.
  jest.useFakeTimers();
  await open();
  const attempts = () => screen.getAllByRole('button', { name: 'Attempt' }).length;
  const before = attempts();
  // After four minutes the card is still scheduled, because `useStatus` holds a finished countdown
  // for 3000 ms; the next three seconds add exactly one button.
  await passTime(4 * 60_000);
  expect(attempts()).toBe(before);
  await passTime(3000);
  expect(attempts()).toBe(before + 1);
});

test('a completed assessment shows its scores and opens its answers', async () => {
  const { route } = await open();
  // Unfolds the card. "View questions" depends on the completed status, without which the card
  // passes no `onView`.
  await press('Details of assessment RBS1005');
  expect(screen.getByText('Total Score')).toBeTruthy();
  await press('View questions');
  expect(route().name).toBe('StudentAssessmentDetails');
});
