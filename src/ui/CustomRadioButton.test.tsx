import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomRadioButton } from './CustomRadioButton';

test.each([
  ['the last pressed option', undefined, 'Blue'],
  ['the right option, whatever is pressed', 2, 'Red'],
])('marks %s', (_, correctOption, marked) => {
  const onSelect = jest.fn();
  const options = ['Blue', 'Red', 'Green'];
  render(<CustomRadioButton label="" options={options} index={4} correctOption={correctOption} onSelect={onSelect} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Green' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Blue' }));
  expect(onSelect).toHaveBeenLastCalledWith('Blue', 4);
  expect(screen.getByRole('radio', { checked: true, name: marked })).toBeTruthy();
});
