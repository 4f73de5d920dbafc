import { fireEvent, render, screen } from '@testing-library/react-native';
import { SolutionsCarousel } from './SolutionsCarousel';

// Every movement ends at once, and every card is drawn.
jest.mock('react-native-worklets', () => ({
  scheduleOnRN: (run: (...values: unknown[]) => void, ...values: unknown[]) => run(...values),
}));
jest.mock('react-native-reanimated', () => ({
  useSharedValue: (value: number) => jest.requireActual('react').useRef({ value }).current,
  withTiming: (value: number, _: object, end: (finished: boolean) => void) => {
    end(true);
    return value;
  },
}));
jest.mock('react-native-reanimated-carousel', () => ({
  Carousel: ({ data, renderItem }: { data: unknown[]; renderItem: (info: object) => unknown }) => {
    const { createElement, Fragment } = jest.requireActual('react');
    return createElement(Fragment, null, ...data.map((item, index) => renderItem({ item, index })));
  },
}));

const openCards = () =>
  screen
    .getAllByRole('button', { name: 'Benefits' })
    .flatMap((button, index) => (button.props.accessibilityState.expanded ? [index] : []));

test('one card at most shows its benefits, and none after a movement', () => {
  render(<SolutionsCarousel />);
  const press = (index: number) => {
    const button = screen.getAllByRole('button', { name: 'Benefits' })[index];
    if (button) fireEvent.press(button);
  };

  press(1);
  press(4);
  expect(openCards()).toEqual([4]);
  press(4);
  expect(openCards()).toEqual([]);

  press(0);
  fireEvent.press(screen.getByLabelText('Previous solution'));
  expect(openCards()).toEqual([]);
});
