import { colors } from '@/core/theme';
import { formatNumber } from '@/ui/quiz/formatNumber';
import type { AttemptedQuestion } from './records';

export const outcomeColors = { right: '#28a745', wrong: '#dc3545' } as const;

/** What became of a question: `color` is the verdict's, `border` the card's. */
type Outcome = {
  /** Before the verdict; the icon font has it, as the phone's or browser's own fonts may not. */
  sign?: string;
  verdict: string;
  color: string;
  border: string;
};

/** How the answers of an attempt are shown. */
export type AnswerView = {
  titleOf: (number: number) => string;
  outcomeOf: (question: AttemptedQuestion) => Outcome;
  /** Says it before a question is opened, too. */
  verdictWhenClosed: boolean;
};

const wrong = {
  sign: '✘',
  verdict: 'Your Answer was Incorrect',
  color: outcomeColors.wrong,
  border: outcomeColors.wrong,
};
const right = (sign: string) => ({
  sign,
  verdict: 'Correct',
  color: outcomeColors.right,
  border: outcomeColors.right,
});
const unanswered = (verdict: string) => ({ verdict, color: colors.silver, border: colors.borderColor });

export const reviewView: AnswerView = {
  titleOf: (number) => `Question ${formatNumber(number)}`,
  outcomeOf({ appeared, userOption = -1, correctOption }) {
    if (!appeared || userOption < 0) return unanswered('>> Not Attempted');
    if (userOption === 0) return unanswered('>> Skipped');
    return userOption === correctOption ? right('✓') : wrong;
  },
  verdictWhenClosed: true,
};

export const facultyView: AnswerView = {
  titleOf: (number) => `Question ${number}`,
  outcomeOf({ userOption, correctOption }) {
    if (userOption === undefined) return wrong;
    // Some attempts have 0 for a skipped question, others -1.
    if (userOption <= 0) return { verdict: '>> Skipped', color: colors.dimGray, border: colors.dimGray };
    return userOption === correctOption ? right('✔') : wrong;
  },
  verdictWhenClosed: false,
};

/** Of a newsletter's questions, where 0 is an option, too. */
export const newsletterView: AnswerView = {
  ...facultyView,
  outcomeOf: ({ userOption, correctOption }) => (userOption === correctOption ? right('✔') : wrong),
};
