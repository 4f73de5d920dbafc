import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SolutionsCarousel } from './SolutionsCarousel';

const benefitButtons = () => screen.getAllByRole('button', { name: 'Benefits' });
const openCards = () =>
  benefitButtons().flatMap((button, index) => (button.props.accessibilityState.expanded ? [index] : []));

test('one card at most shows its benefits, and none after a movement', async () => {
  jest.useFakeTimers();
  render(<SolutionsCarousel />);
  const press = (index: number) => {
    const button = benefitButtons()[index];
    if (button) fireEvent.press(button);
  };

  press(1);
  press(4);
  expect(openCards()).toEqual([4]);
  press(4);
  expect(openCards()).toEqual([]);

  press(0);
  fireEvent.press(screen.getByLabelText('Previous solution'));
  await act(() => jest.runAllTimersAsync());
  expect(openCards()).toEqual([]);
  // Before the first card comes the last.
  expect(benefitButtons().findIndex(({ props }) => props.tabIndex === 0)).toBe(4);
});
