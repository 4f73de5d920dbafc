import type { Assessment } from './assessment';

/** The chosen option's id by the question's. */
export type Answers = Partial<Record<string, number>>;

const rounded = (value: number) => Math.round(value * 100) / 100;

/** Counts the answers. Wrong and skipped ones cost marks only where negative marking is on. */
export function mark({ questions, marks }: Assessment, answers: Answers) {
  const outcomes = questions.map(({ id, correctOption }) => {
    const chosen = answers[id];
    if (chosen === undefined) return 'skipped';
    return chosen === correctOption ? 'right' : 'wrong';
  });
  const count = (outcome: string) => outcomes.filter((each) => each === outcome).length;
  const [right, wrong, skipped] = [count('right'), count('wrong'), count('skipped')];
  const lost =
    (marks.wrongAnswerConfiguration ? wrong * marks.wrongAnswer : 0) +
    (marks.skippedAnswerConfiguration ? skipped * marks.skippedAnswer : 0);
  const total = right * marks.correctAnswer - lost;
  const percent = (100 * total) / (questions.length * marks.correctAnswer);
  return { right, wrong, skipped, marks: rounded(total), percent: Math.max(0, rounded(percent)) };
}
