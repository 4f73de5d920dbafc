import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { McqAttempt } from './McqAttempt';
import { McqScreen } from './McqScreen';
import { startClasses, toggledKeepingOne } from './practiceRules';

const BANK = '/recommend/questionbank';
const QUESTIONS = `${BANK}/get-mcq-data`;
const ANSWER = `${BANK}/mcq-answer`;

test('a student practises the own class; an answer that failed can be sent again, and counts once', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('McqDetails', McqScreen, { account: 'sibling' });
  expect(backend.requestsTo(QUESTIONS).map(({ query }) => query)).toMatchObject([{ className: 'FIVE' }]);

  /** Presses the first of several. */
  const pressFirst = async (role: 'radio' | 'button', name?: string) => {
    const [first] = screen.getAllByRole(role, { name });
    if (first) fireEvent.press(first);
    await settled();
  };
  await pressFirst('button', 'Submit');
  expect(backend.requestsTo(ANSWER)).toHaveLength(0);

  await pressFirst('radio');
  backend.misbehave(ANSWER, { status: 503 });
  await pressFirst('button', 'Submit');
  screen.getByText('Failed to submit answer');
  await press('OK');
  backend.clear();

  const release = backend.hold(ANSWER);
  await pressFirst('button', 'Submit');
  await pressFirst('button', 'Submit');
  await release();
  expect(backend.requestsTo(ANSWER)).toHaveLength(2);
  screen.getByText(/^(Correct|Wrong) Answer!$/);
  await press('Close');
  expect(screen.getByRole('button', { name: 'Attempted' })).toBeDisabled();
  expect(backend.requestsTo(`${BANK}/get-mcq-score`)).toHaveLength(2);
});

test('of two classes chosen in a row, the later one counts, with all its subjects', async () => {
  const { backend } = await renderScreen('McqDetails', McqScreen, { account: 'individual' });
  expect(backend.requestsTo(QUESTIONS).at(-1)?.query).toMatchObject({ className: 'ALL' });
  await press('Open the filters');
  await press('Chemistry', 'checkbox');
  expect(backend.requestsTo(QUESTIONS).at(-1)?.query.subject).not.toMatch(/Chemistry/);

  const release = backend.hold(`${BANK}/get-subjects-by-class`);
  await press('Class 12');
  await press('Class 3');
  await release();
  expect(backend.requestsTo(QUESTIONS).at(-1)?.query).toMatchObject({ className: 'THREE' });
  expect(screen.queryByRole('checkbox', { name: 'Physics' })).toBeNull();
  expect(screen.queryByRole('checkbox', { checked: false })).toBeNull();
});

test('answered questions: another class starts with all its subjects', async () => {
  const { backend } = await renderScreen('McqAttempt', McqAttempt, { account: 'candidate' });
  const verdicts = () => screen.getAllByText(/^(Correct|Wrong)$/).length;
  const all = verdicts();
  await press(/^Subject/);
  await press('Mathematics');
  expect(verdicts()).toBeLessThan(all);
  await press(/^Class/);
  await press('Class 8');
  expect(backend.requestsTo(`${BANK}/get-user-attampted-questions-list`).at(-1)?.query).toMatchObject({
    className: 'EIGHT',
    subjectName: 'ALL',
  });
  expect(verdicts()).toBe(all);
});

test('subjects that could not be loaded do not pass for none, and can be asked for again beside the filters', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('McqDetails', McqScreen, { account: 'individual' });
  await press('Open the filters');
  backend.misbehave(`${BANK}/get-subjects-by-class`, { status: 503 });
  await press('Class 12');
  expect(screen.queryByText('No data available')).toBeNull();
  backend.clear();
  // The list behind offers it, too.
  const [retry] = screen.getAllByRole('button', { name: 'Try again' }).slice(1);
  if (retry) fireEvent.press(retry);
  await settled();
  screen.getByRole('checkbox', { name: 'Physics' });
});

test.each([
  ['CANDIDATE', 'EIGHT', ['EIGHT']],
  ['CANDIDATE', '8', ['EIGHT']],
  ['CANDIDATE', 'TWO', ['SEVEN', 'EIGHT']],
  ['INDIVIDUAL', 'EIGHT', ['SEVEN', 'EIGHT']],
] as const)('%s of class %s starts with %j', (type, studentClass, expected) => {
  expect(startClasses({ type, studentClass }, ['SEVEN', 'EIGHT'])).toEqual(expected);
});

test('the last choice cannot be taken away', () => {
  expect(toggledKeepingOne(['a', 'b', 'c'], ['a', 'c'], 'b')).toEqual(['a', 'b', 'c']);
  expect(toggledKeepingOne(['a', 'b', 'c'], ['a', 'c'], 'a')).toEqual(['c']);
  expect(toggledKeepingOne(['a', 'b', 'c'], ['c'], 'c')).toEqual(['c']);
});
