import { fireEvent, render, screen } from '@testing-library/react-native';
import { ProfileHeader, titleSize } from './ProfileHeader';

test('a running quiz cannot be left by the back button, any other screen can', () => {
  const goBack = jest.fn();
  render(<ProfileHeader title="Quiz in Progress" goBack={goBack} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).not.toHaveBeenCalled();

  screen.rerender(<ProfileHeader title="Quiz" goBack={goBack} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('long titles are written smaller', () => {
  const sizes = ['Saved', 'Your quiz will be based on', 'Newsletter of May'].map((title) => titleSize(title, false));
  expect(sizes).toEqual([...new Set(sizes)].sort((a, b) => b - a));
  expect(titleSize('Newsletter of May', true)).toBe(titleSize('Saved', true));
});
