import { rounded } from '@/core/text/rounded';
import type { Marks } from '../records';

/** How many questions there were; 0 while a count is missing. */
export const totalOf = ({ right, wrong, skipped }: Marks) =>
  right === undefined || wrong === undefined || skipped === undefined ? 0 : right + wrong + skipped;

/** "66.67%", "12.5%" and "50%". */
export function percentage(marks: Marks) {
  const total = totalOf(marks);
  return total === 0 ? '0%' : `${rounded((100 * (marks.right ?? 0)) / total)}%`;
}
