import { fireEvent, screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { quizSessionFetched } from '@/core/store/quizNews';
import { press, settled } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { QuizCategorySelection } from './QuizCategorySelection';

const LIST = '/recommend/recommended/quiz-category-list/';
const SAVE = '/recommend/users/category-filter';
const QUIZ = '/recommend/users/userwise-quiz';
const SETTING = '/recommend/recommended/audio-update/';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('QuizCategory', QuizCategorySelection, { account: 'reader', params: { switchNew: false }, prepare });

const listens = () => screen.getByRole('switch').props.value;

async function toggleListening() {
  fireEvent(screen.getByRole('switch'), 'valueChange', !listens());
  await settled();
}

test('two categories start the quiz anew', async () => {
  const { backend, route } = await open(() => auth_service.setSessionId('old'));
  await press('Health', 'checkbox');
  await press('Apply Filter');
  await press('OK');
  expect(backend.requestsTo(SAVE)).toEqual([]);

  await press('Science', 'checkbox');
  await press('Apply Filter');
  expect(backend.requestsTo(SAVE).map(({ body }) => body)).toEqual([
    { userId: 'user-noor', categoryList: ['Science', 'Health'] },
  ]);
  expect(backend.requestsTo(QUIZ).map(({ query }) => query.sessionId)).toEqual(['null']);
  expect(route()).toEqual({ name: 'QuizNews', params: { newsItemId: '', switchNew: false } });
  const { data } = store.getState().quizNews;
  expect(data).toMatchObject({ session_id: await auth_service.getSessionId() });
  expect(store.getState().categoryCount.count).toBe(2);
});

test('a failure is told and can be mended, and loses nothing of the choice', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { route } = await open(({ misbehave }) => {
    store.dispatch(quizSessionFetched({ data: [{ _id: 'old' }] }));
    for (const path of [LIST, SAVE, QUIZ]) misbehave(path, { status: 503 }, 1);
  });
  await press('Try again');
  await press('Science', 'checkbox');
  await press('Health', 'checkbox');

  await press('Apply Filter');
  await press('OK');
  expect(store.getState().quizNews.data).toMatchObject({ data: [{ _id: 'old' }] });
  await press('Apply Filter');
  screen.getByText(/are saved, but the quiz could not be loaded/);
  // It was drawn from other categories.
  expect(store.getState().quizNews.data).toEqual([]);
  await press('OK');
  await press('Apply Filter');
  expect(route().name).toBe('QuizNews');
});

test('the switch shows what the service has', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await open(({ misbehave }) => misbehave(SETTING, { status: 503 }, 1));
  await toggleListening();
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  expect(listens()).toBe(false);
  await toggleListening();
  expect(listens()).toBe(true);
});
