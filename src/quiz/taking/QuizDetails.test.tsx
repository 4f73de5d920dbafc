import { screen } from '@testing-library/react-native';
import { store } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { passTime, press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { fetchData } from '../fetchData';
import { QuizDetails } from './QuizDetails';

const START = '/recommend/users/start-quiz';
const SUBMISSION = '/recommend/users/quiz-submission';

const data = {
  selectedIds: ['article-1', 'article-2', 'article-3', 'article-4'],
  sessionId: 'running',
  setnumber: 1,
  userId: 'user-noor',
  timer: 180,
  date: 1,
};

async function open(prepare?: (backend: Backend) => unknown) {
  jest.useFakeTimers();
  return renderScreen('QuizDetails', QuizDetails, {
    account: 'reader',
    params: { data },
    async prepare(backend) {
      store.dispatch(quizSessionFetched(await fetchData(data.userId, data.date, 0, 30, data.sessionId)));
      await prepare?.(backend);
    },
  });
}

/** Picks the first option of the first question, and goes to the last. */
async function answerAndAskToSubmit() {
  await press(screen.getAllByRole('radio')[0]?.props.accessibilityLabel, 'radio');
  await press('Skip');
  await press('Skip');
  await press('Submit');
}

/** What is refused on purpose is also logged. */
const silenceWarnings = () => jest.spyOn(console, 'warn').mockImplementation();

const answers = ({ requestsTo }: Backend) => requestsTo(SUBMISSION).map(({ body }) => body);

test('questions are numbered, and an answered one stays so while the others are skipped', async () => {
  const { backend } = await open();
  expect(screen.getByText('01/03')).toBeTruthy();
  await answerAndAskToSubmit();
  expect(screen.getByText('03/03')).toBeTruthy();
  await press('No');
  await press('Question 01, answered');
  expect(screen.getByRole('radio', { checked: true })).toBeTruthy();

  await press('Question 03');
  await press('Submit');
  await press('Yes');
  const [picked, ...skipped] = (answers(backend)[0] as { userAttamptedQuizData: object[] }).userAttamptedQuizData;
  expect(picked).toMatchObject({ userSelectAnswer: expect.stringMatching(/./), createTime: expect.any(Number) });
  expect(skipped).toEqual(
    [1, 2].map(() => ({ _id: expect.any(String), answer: expect.any(String), userSelectAnswer: '' })),
  );
});

test('when the time is up, the quiz goes in by itself, and only once', async () => {
  const { backend, route } = await open();
  await answerAndAskToSubmit();
  const release = backend.hold(SUBMISSION);
  await passTime(179_000);
  expect(answers(backend)).toHaveLength(0);
  await passTime(1000);
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();
  await passTime(5000);
  await release();
  expect(answers(backend)).toHaveLength(1);
  expect(route()).toMatchObject({ name: 'QuizResult', params: { data: { total_question: 3, skipped: 2 } } });
});

test('a quiz that could not be sent keeps its answers, and is sent again only when asked', async () => {
  silenceWarnings();
  const { backend, route } = await open(({ misbehave }) => misbehave(SUBMISSION, { status: 503 }, 1));
  await answerAndAskToSubmit();
  await press('Yes');
  await passTime(200_000);
  expect(answers(backend)).toHaveLength(1);
  await press('Try again');
  const [first, second] = answers(backend);
  expect(second).toEqual(first);
  expect(route().name).toBe('QuizResult');
});

test('a quiz whose reply was lost has been taken all the same', async () => {
  silenceWarnings();
  const { backend, route } = await open();
  await answerAndAskToSubmit();
  backend.hold(SUBMISSION);
  await press('Yes');
  await passTime(30_000);
  expect(route()).toMatchObject({ name: 'QuizResult', params: { data: { total_question: 3, skipped: 2 } } });
});

test('a quiz that did not start can be tried again, or left', async () => {
  silenceWarnings();
  const { route } = await open(({ misbehave }) => misbehave(START, { status: 503 }, 2));
  await press('Try again');
  await press('Try again');
  expect(screen.getByText('01/03')).toBeTruthy();
  expect(route().name).toBe('QuizDetails');
});

test('without its parameters, as after a reload, the page leads home', async () => {
  const { route } = await renderScreen('QuizDetails', QuizDetails);
  await press('Home');
  expect(route().name).toBe('HomeBase');
});
