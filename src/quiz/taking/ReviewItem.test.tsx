import { render, screen } from '@testing-library/react-native';
import { ReviewItem } from './ReviewItem';

test.each([
  ['right', 'Red', ['Right answer:']],
  ['wrong', 'Blue', ['Your answer, wrong:', 'Right answer:']],
  ['skipped', '', []],
])('what a %s answer looks like in the review', (_, userAnswer, marks) => {
  const item = { question: 'Which colour?', options: ['Blue', 'Red', 'Green'], answer: 'Red', userAnswer };
  render(<ReviewItem item={item} number={2} />);
  expect(screen.getByText('Q2: Which colour ?')).toBeTruthy();
  expect(screen.queryAllByRole('image').map((mark) => mark.props.accessibilityLabel)).toEqual(marks);
  expect(screen.queryAllByText('Answer: Red')).toHaveLength(userAnswer ? 0 : 1);
});
