import { facultyView, reviewView } from './answerViews';
import type { AttemptedQuestion } from './records';

const question: AttemptedQuestion = { id: 'q', questionText: '', options: [], correctOption: 2, appeared: true };

test.each<[string, Partial<AttemptedQuestion>, string, string]>([
  // what was answered, for the candidate, for the faculty
  ['the right option', { userOption: 2 }, '✓ Correct', '✔ Correct'],
  ['another option', { userOption: 1 }, '✘ Your Answer was Incorrect', '✘ Your Answer was Incorrect'],
  ['nothing, known by 0', { userOption: 0 }, '>> Skipped', '>> Skipped'],
  ['nothing, known by -1', { userOption: -1 }, '>> Not Attempted', '>> Skipped'],
  ['nothing at all', { appeared: false, userOption: 0 }, '>> Not Attempted', '>> Skipped'],
])('%s', (_, answer, forCandidate, forFaculty) => {
  const answered = { ...question, ...answer };
  const texts = [reviewView, facultyView].map((view) => {
    const { sign, verdict } = view.outcomeOf(answered);
    return sign ? `${sign} ${verdict}` : verdict;
  });
  expect(texts).toEqual([forCandidate, forFaculty]);
});
