import { screen } from '@testing-library/react-native';
import { settings } from '@/core/settings';
import { passTime, press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { QuizResult } from './QuizResult';

const data = {
  percentage: 0,
  total_question: 3,
  correctAnswer: 0,
  incorrectAnswer: 2,
  skipped: 1,
  coins: 0,
  coinExpire: 90,
};

test.each([
  [
    'Close',
    { name: 'CommonWebview', params: { url: `${settings.WEB_APP_BASE_URL}quiz-summary`, title: 'Quiz Summary' } },
  ],
  ['Home', { name: 'HomeBase' }],
])('a review that could not be loaded says so, and its button "%s" leads on', async (name, place) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.useFakeTimers();
  const { route } = await renderScreen('QuizResult', QuizResult, { account: 'reader', params: { data } });
  expect(screen.queryByText('Coins Earned')).toBeNull();
  await press('Review');
  expect(screen.getByText('The review could not be loaded.')).toBeTruthy();
  await press(name);
  await passTime(500);
  expect(route()).toMatchObject(place);
});
