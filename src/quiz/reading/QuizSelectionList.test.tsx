import { screen } from '@testing-library/react-native';
import { articleId } from '@/core/records/articles';
import { auth_service } from '@/core/session';
import { store } from '@/core/store';
import { quizSessionFetched, todaysQuiz } from '@/core/store/quizNews';
import { press } from '@/testing/actions';
import type { AccountName, Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { fetchData } from '../fetchData';
import { QuizSelectionList } from './QuizSelectionList';

const QUIZ = '/recommend/users/userwise-quiz';
const quiz = () => todaysQuiz(store.getState().quizNews);

const open = (account?: AccountName, change: (backend: Backend) => unknown = () => {}) =>
  renderScreen('QuizSelection', QuizSelectionList, {
    account,
    params: { isEligible: true },
    async prepare(backend) {
      const loaded = await fetchData('user-mira', Date.now(), 0, 30, null);
      if (!loaded) throw new Error('No quiz');
      store.dispatch(
        quizSessionFetched({ ...loaded, data: loaded.data.map((card, place) => ({ ...card, view: place < 4 })) }),
      );
      await change(backend);
    },
  });

test('a student chooses read articles and takes the quiz; a reload that comes late keeps the ticks', async () => {
  let answer = async () => {};
  const { route } = await open('candidate', ({ hold }) => {
    answer = hold(QUIZ);
  });
  expect(screen.getByText('Read 4/10')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Attempt Quiz' })).toBeDisabled();

  await press('Select Top 3', 'checkbox');
  await answer();
  expect(screen.getByText('Selected 3 cards out of 4')).toBeTruthy();

  await press('Attempt Quiz');
  const selectedIds = quiz()?.data.slice(0, 3).map(articleId);
  expect(route()).toMatchObject({
    name: 'QuizDetails',
    params: { data: { selectedIds, userId: 'user-mira', sessionId: await auth_service.getSessionId(), timer: 180 } },
  });
});

test('a reload that fails keeps the day’s quiz', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await open('candidate', ({ disconnect }) => disconnect());
  expect(screen.getByText('Read 4/10')).toBeTruthy();
});

test('a visitor is asked to sign in', async () => {
  const { route } = await open();
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  await press('Attempt Quiz');
  await press('Sign in');
  expect(route().name).toBe('Login');
});

test('a student who has left the school is told so', async () => {
  await open('candidate', ({ misbehave }) =>
    misbehave('/user/candidateStatus', { reply: { statusCode: 200, message: 'Success!', body: 'INACTIVE' } }),
  );
  await press('Select Top 3', 'checkbox');
  await press('Attempt Quiz');
  expect(screen.getByText(/^Access Denied.*Riverbend School\. Please/s)).toBeTruthy();
  await press('OK');
  expect(screen.queryByText(/^Access Denied/)).toBeNull();
});
