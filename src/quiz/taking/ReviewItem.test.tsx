import { render, screen } from '@testing-library/react-native';
import { ReviewItem } from './ReviewItem';

test.each([
  ['right', 'Red', ['Blue', '✓ Red', 'Green']],
  ['wrong', 'Blue', ['✗ Blue', '✓ Red', 'Green']],
  ['skipped', '', ['Blue', 'Red', 'Green', 'Answer: Red']],
])('what a %s answer looks like in the review', (_, userAnswer, texts) => {
  const item = { question: 'Which colour?', options: ['Blue', 'Red', 'Green'], answer: 'Red', userAnswer };
  render(<ReviewItem item={item} number={2} />);
  for (const text of ['Q2: Which colour ?', ...texts]) expect(screen.getAllByText(text)[0]).toBeTruthy();
});
