import type { AttemptedQuestion } from '@/assessment/results/records';
import { colors } from '@/core/theme';

/** Of a question that is read: by what became of it. */
export function reviewBorder({ userOption, userAnswer }: AttemptedQuestion) {
  if (userOption === undefined) return colors.dimGray;
  return userAnswer ? colors.lightGreen : colors.red;
}

/** Of its options. Teachers read all of them alike. */
export function reviewColors({ isChosen, isCorrect }: { isChosen: boolean; isCorrect: boolean }, forFaculty: boolean) {
  const outcome = isCorrect ? colors.lightGreen : colors.red;
  return {
    ring: isChosen ? outcome : colors.OldPink,
    text: forFaculty || !(isChosen || isCorrect) ? colors.primaryBlack : outcome,
  };
}
