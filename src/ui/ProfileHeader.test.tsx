import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { ProfileHeader, titleSize } from './ProfileHeader';

test.each([
  ['Quiz in Progress', 0],
  ['Quiz', 1],
])('the back button of "%s" goes back %i times', async (title, times) => {
  const goBack = jest.fn();
  await renderScreen('QuizDetails', () => <ProfileHeader title={title} goBack={goBack} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalledTimes(times);
});

test('long titles are written smaller', () => {
  const sizes = ['Saved', 'Your quiz will be based on', 'Newsletter of May'].map((title) => titleSize(title, false));
  expect(sizes).toEqual([...new Set(sizes)].sort((a, b) => b - a));
  expect(titleSize('Newsletter of May', true)).toBe(titleSize('Saved', true));
});
