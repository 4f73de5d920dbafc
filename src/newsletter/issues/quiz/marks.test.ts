import type { Marks } from '../records';
import { percentage } from './marks';

test.each<[string, Marks]>([
  ['66.67%', { right: 2, wrong: 1, skipped: 0 }],
  ['12.5%', { right: 1, wrong: 0, skipped: 7 }],
  ['3.13%', { right: 1, wrong: 0, skipped: 31 }],
  ['100%', { right: 3, wrong: 0, skipped: 0 }],
  ['0%', { right: 0, wrong: 0, skipped: 0 }],
  ['0%', { right: 1 }],
])('%s', (expected, marks) => expect(percentage(marks)).toBe(expected));
