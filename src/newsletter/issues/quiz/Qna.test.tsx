/*
 * Takes a candidate through the quiz with the test backend. The first test covers a refused
 * submission, a repeated press and a result that fails to load; the second covers a candidate who
 * isn't eligible.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { press, settled } from '@/testing/actions';
import { connectBackend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { accounts } from '../../../../backend/data/accounts';
import { getDailyNewsList } from '../api';
import { Qna } from './Qna';

const SUBMISSION = '/entity/submit/save';
const LOOKUP = '/daily-news/get/qna/data';

/**
 * `openNewest` replaces this slug with one from the backend; the second test keeps it, because its
 * lookup is answered by a made-up reply.
 */
const params = { slug: 'newsletter', assemblyNewsId: 'issue', studentClass: ['EIGHT'] };

/** Opens the newest newsletter that Mira can answer. */
async function openNewest() {
  await connectBackend('candidate');
  const { userId, instituteId } = accounts.candidate.user;
  // Zero for both dates and an empty class ask for the list without narrowing it. The first issue
  // still at 'INITIAL' is taken, as the others offer no attempt.
  const issues = await getDailyNewsList({ userId, instituteId, fromDate: 0, toDate: 0, studentClass: '' });
  const slug = issues.find(({ qnaCanidateStatus }) => qnaCanidateStatus === 'INITIAL')?.slug ?? '';
  return renderScreen('Qna', Qna, { account: 'candidate', params: { ...params, slug } });
}

/**
 * Opens a question, then presses radios by their position among all those on the screen at that
 * moment, not by option id.
 */
async function answer(question: RegExp, ...places: number[]) {
  await press(question);
  for (const place of places) fireEvent.press(screen.getAllByRole('radio')[place] ?? screen.root);
}

beforeEach(() => {
  // What is refused on purpose is also logged.
  jest.spyOn(console, 'warn').mockImplementation();
});

test('answers outlive a failed submission, and go in once even when the result does not come', async () => {
  const { backend } = await openNewest();
  await answer(/^Question 01/, 0, 1);
  await answer(/^Question 02/, 2);

  backend.misbehave(SUBMISSION, { status: 503 }, 1);
  await press('Submit');
  await press('YES');
  await press('OK');
  // The second submission is accepted, but the lookup after it fails, so the answers are in while
  // their result is still lacking.
  backend.misbehave(LOOKUP, { status: 503 }, 1);
  // The button is held in a variable and pressed twice before anything settles, as a hasty double
  // press would do.
  const yes = screen.getByRole('button', { name: 'YES' });
  fireEvent.press(yes);
  fireEvent.press(yes);
  await settled();

  const sent = backend.requestsTo(SUBMISSION);
  // One refused and one accepted submission make two; a third would mean that the double press got
  // through.
  expect(sent).toHaveLength(2);
  // Nothing was chosen again after the refusal, so two attempts here show that both answers were
  // kept.
  expect(sent[1]?.body).toMatchObject({ questionAttempt: [{}, {}] });
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
  screen.getByText(/^Your answers have been submitted/);
  await press('Try again');
  screen.getByText('Achieved');
  await press('OK');
  screen.getByRole('button', { name: 'View Result' });
});

test('whoever may not answer is told, and can submit nothing', async () => {
  const options = [{ id: 0, question: 'Frogs' }];
  const question = [{ id: 'frogs', questionText: 'What was found?', options, correctOption: 0 }];
  // `attempted` is false as well, so the refusal rests on `qnaApplicable` and not on an earlier
  // attempt.
  const reply = { statusCode: 200, body: { entityId: 'issue', attempted: false, qnaApplicable: false, question } };
  await renderScreen('Qna', Qna, {
    account: 'candidate',
    params,
    prepare: ({ misbehave }) => misbehave(LOOKUP, { reply }),
  });
  await answer(/^Question 01/, 0);
  screen.getByText(/^You do not meet the eligibility criteria/);
  await press('OK');
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
});
