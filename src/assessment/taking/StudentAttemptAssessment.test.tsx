import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { auth_service } from '@/core/session';
import { passTime, press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../../backend/data/accounts';
import { initiateAssignment } from './api';
import { keptAttempts } from './keptAttempts';
import { StudentAttemptAssessment } from './StudentAttemptAssessment';

const SUBMISSION = '/assignment/submit/save';
const QUESTIONS = '/assignment/question_list_for_student';
const { userId, instituteId } = accounts.candidate.user;
/** Three questions in two minutes. */
const assignmentId = 'assessment-shadows';
const SECONDS = 120;

const [[, leaveFront] = []] = jest.mocked(AppState.addEventListener).mock.calls;

beforeEach(() => {
  jest.useFakeTimers();
  // What is refused on purpose is also logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

/** Goes to the list, and from there into the attempt that the backend has opened. */
async function open(prepare?: (backend: Backend) => unknown) {
  const { backend, route } = await renderScreen('StudentAttemptAssessment', StudentAttemptAssessment, {
    account: 'candidate',
    prepare,
  });
  const reply = await initiateAssignment({ assignmentId, instituteId, userId });
  const params = { assignmentId, assignmentTime: { seconds: SECONDS }, assignmentSubmitId: reply?.body };
  const closeApp = async () => {
    act(() => navigationRef.reset({ index: 0, routes: [{ name: 'StudentAssessmentSummary' }] }));
    await settled();
  };
  const enter = async () => {
    act(() =>
      navigationRef.reset({
        index: 1,
        routes: [{ name: 'StudentAssessmentSummary' }, { name: 'StudentAttemptAssessment', params }],
      }),
    );
    await settled();
  };
  await enter();
  return {
    backend,
    closeApp,
    enter,
    isOpen: () => route().name === 'StudentAttemptAssessment',
    /** How many answers each submission had. */
    sent: () =>
      backend.requestsTo(SUBMISSION).map(({ body }) => (body as { questionAttempt: object[] }).questionAttempt.length),
  };
}

async function pick(place: number) {
  fireEvent.press(screen.getAllByRole('radio')[place] ?? screen.root);
  await settled();
}

async function askToSubmit() {
  await press('Question 03');
  await press('Submit');
}

const secondsLeft = () => screen.getByRole('timer').props.accessibilityLabel;

test('the last choice of each answered question is sent once, however often "Yes" is pressed', async () => {
  const { backend, isOpen } = await open();
  await pick(0);
  await pick(1);
  await press('Skip');
  await press('Previous');
  expect(screen.getAllByRole('radio')[1]).toBeChecked();
  await askToSubmit();
  const yes = screen.getByRole('button', { name: 'Yes' });
  fireEvent.press(yes);
  fireEvent.press(yes);
  await settled();
  expect(backend.requestsTo(SUBMISSION)).toMatchObject([{ status: 202, body: { questionAttempt: [{ option: 2 }] } }]);
  expect(isOpen()).toBe(false);
  expect(await keptAttempts.all(userId)).toEqual([]);
});

test.each<[string, (backend: Backend) => Promise<unknown>]>([
  ['while a question is open', () => passTime(SECONDS * 1000)],
  [
    'during the confirmation',
    async () => {
      await askToSubmit();
      await passTime(SECONDS * 1000);
      expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();
    },
  ],
  [
    'while the answers are on their way',
    async (backend) => {
      const release = backend.hold(SUBMISSION);
      await askToSubmit();
      fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
      await passTime(SECONDS * 1000);
      await release();
    },
  ],
  [
    'while the phone sleeps',
    async () => {
      leaveFront?.('background');
      jest.setSystemTime(Date.now() + SECONDS * 1000);
      await passTime(250);
    },
  ],
])('when the time runs out %s, the answers are sent once', async (_, letTimeRunOut) => {
  const { backend, isOpen, sent } = await open();
  await pick(0);
  await letTimeRunOut(backend);
  await passTime(60_000);
  expect(sent()).toEqual([1]);
  expect(isOpen()).toBe(false);
});

test('after a failed submission the answers can be changed and sent again', async () => {
  const { backend, isOpen, sent } = await open(({ misbehave }) => misbehave(SUBMISSION, { status: 503 }, 1));
  await pick(0);
  await askToSubmit();
  await press('Yes');
  expect(screen.getByText(/could not be sent/)).toBeTruthy();
  await pick(0);
  await press('Submit');
  await press('Yes');
  expect(sent()).toEqual([1, 2]);
  expect(backend.requestsTo(SUBMISSION).map(({ status }) => status)).toEqual([503, 202]);
  expect(isOpen()).toBe(false);
});

test('answers that could not be sent stay on the device when the candidate goes back', async () => {
  const { isOpen } = await open(({ misbehave }) => misbehave(SUBMISSION, { status: 503 }, 1));
  await pick(0);
  await askToSubmit();
  await press('Yes');
  await press('Back');
  expect(isOpen()).toBe(false);
  expect(await keptAttempts.all(userId)).toMatchObject([{ picks: { 0: { id: 1 } } }]);
});

test('without a connection at the end the answers are locked, and go out as soon as they can', async () => {
  const { isOpen, sent } = await open(({ misbehave }) => misbehave(SUBMISSION, { status: 503 }, 2));
  await pick(0);
  await passTime(SECONDS * 1000);
  expect(screen.getAllByRole('radio')[1]).toBeDisabled();
  await press('Submit');
  expect(isOpen()).toBe(true);
  await passTime(10_000);
  expect(sent()).toEqual([1, 1, 1]);
  expect(isOpen()).toBe(false);
});

test('an attempt goes on with its answers and its clock after the app was closed', async () => {
  const { closeApp, enter, sent } = await open();
  await passTime(10_000);
  await pick(0);
  await closeApp();
  await passTime(20_000);
  await enter();
  expect(screen.getAllByRole('radio')[0]).toBeChecked();
  expect(secondsLeft()).toBe('90 seconds left');
  expect(sent()).toEqual([]);
});

test('a session that ends in the middle takes no answers with it', async () => {
  const { backend, sent } = await open();
  await pick(0);
  backend.expireSessions();
  await askToSubmit();
  await press('Yes');
  await auth_service.endSession();
  expect(sent()).toEqual([1]);
  expect(await keptAttempts.all(userId)).toMatchObject([{ assignmentId, picks: { 0: { id: 1 } } }]);
});

test('the time does not start before the questions have come', async () => {
  const { sent } = await open(({ misbehave }) => misbehave(QUESTIONS, { status: 503 }, 1));
  await passTime(SECONDS * 1000);
  await press('Try again');
  expect(secondsLeft()).toBe(`${SECONDS} seconds left`);
  expect(sent()).toEqual([]);
});

test('going back is asked about, and gives the attempt up without sending anything', async () => {
  const { isOpen, sent } = await open();
  await pick(0);
  await press('Back');
  await press('No');
  expect(isOpen()).toBe(true);
  await press('Back');
  await press('Yes');
  await passTime(SECONDS * 1000);
  expect(isOpen()).toBe(false);
  expect(sent()).toEqual([]);
  expect(await keptAttempts.all(userId)).toEqual([]);
});
