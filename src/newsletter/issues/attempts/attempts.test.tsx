/*
 * Checks the screens about attempts against replies made up for the purpose. The first test
 * follows a chosen option to the verdict on the answer sheet, the second runs the same sorting
 * steps on the cards and on the table.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { NewsletterAppeared } from './NewsletterAppeared';
import { NewsletterAppearedDetails } from './NewsletterAppearedDetails';
import { QnaAppeared } from './QnaAppeared';

const options = [
  { id: 0, question: 'Frogs' },
  { id: 1, question: 'Toads' },
];

// The id 0 is falsy and also the correct option here, so a plain truthiness check on the choice
// would take it for no answer. Both -1 and null have to end without a verdict.
test.each([
  ['the first option, which has the id 0', 0, 'Correct'],
  ['another', 1, 'Your Answer was Incorrect'],
  ['nothing, told as -1', -1, undefined],
  ['nothing, told as null', null, undefined],
])('a candidate chose %s', async (_, userOption, verdict) => {
  const question = { id: 'frogs', questionText: 'What was found?', options, correctOption: 0, userOption };
  await renderScreen('NewsletterAppearedDetails', NewsletterAppearedDetails, {
    account: 'institute',
    params: { data: { id: 'attempt', userId: 'user-mira' } },
    prepare: ({ misbehave }) => misbehave('/daily-news/questions', { reply: { statusCode: 200, body: [question] } }),
  });
  await press(/^Question 1/);
  const verdicts = screen.queryAllByText(/ (Correct|Your Answer was Incorrect)$/);
  // Counting comes first, so that the rows without a verdict also check something: they demand
  // that neither text appears.
  expect(verdicts).toHaveLength(verdict ? 1 : 0);
  if (verdict) screen.getByText(new RegExp(` ${verdict}$`));
});

test.each([
  ['NewsletterAppeared', NewsletterAppeared],
  ['QnaAppeared', QnaAppeared],
] as const)('%s: a press on the score puts the best first, another the worst', async (name, component) => {
  // Marks of 1, 3, 2 are in neither rising nor falling order, so the untouched list differs from
  // both sorted ones.
  const rows = [1, 3, 2].map((marks) => ({ id: 'issue', userId: `user-${marks}`, username: `Scored ${marks}`, marks }));
  await renderScreen(name, component, {
    account: 'institute',
    params: { assemblyNewsId: 'issue', instituteId: 'user-riverbend', studentClasses: [] },
    prepare: ({ misbehave }) =>
      misbehave('/entity/submit/list', { reply: { statusCode: 200, body: { content: rows } } }),
  });
  const order = () => screen.getAllByText(/^Scored/).map(({ props }) => props.children);
  const sort = async () => {
    // On the cards every candidate has a sort button, so the first is pressed.
    fireEvent.press(screen.getAllByRole('button', { name: /Total Score$/ })[0] ?? screen.root);
    await settled();
  };
  expect(order()).toEqual(['Scored 1', 'Scored 3', 'Scored 2']);
  await sort();
  expect(order()).toEqual(['Scored 3', 'Scored 2', 'Scored 1']);
  await sort();
  expect(order()).toEqual(['Scored 1', 'Scored 2', 'Scored 3']);
});
