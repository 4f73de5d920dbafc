import { transformClassName } from '@/core/text/classes';
import { rounded } from '@/core/text/rounded';
import { moderateScale } from '@/core/theme';
import { percentText } from '../percentText';
import type { AppearedRow } from '../records';

export type Column = { title: string; width: number; textOf: (row: AppearedRow) => string | number | undefined };

export const NAME_WIDTH = moderateScale(150);
export const WIDTH = moderateScale(80);

/** "3/10": of all questions. */
const share = (count: number, { right, wrong, skipped }: AppearedRow) => `${count}/${right + wrong + skipped}`;

export const SCORE = 'Total Score';

const SUBMIT_TIME = 'Submit Time (Seconds)';

/** Those between the name and the button. */
export const columns: readonly Column[] = [
  { title: 'Class', width: WIDTH, textOf: ({ studentClass }) => `Class ${transformClassName(studentClass)}` },
  { title: SUBMIT_TIME, width: moderateScale(120), textOf: ({ assignmentSubmitTime: time }) => time && rounded(time) },
  { title: 'Zentrovia ID', width: moderateScale(120), textOf: (row) => row.zentroviaId },
  { title: 'Right', width: WIDTH, textOf: (row) => share(row.right, row) },
  { title: 'Wrong', width: WIDTH, textOf: (row) => share(row.wrong, row) },
  { title: 'Skipped', width: WIDTH, textOf: (row) => share(row.skipped, row) },
  { title: SCORE, width: WIDTH, textOf: (row) => rounded(row.marks) },
  { title: '% Scored', width: moderateScale(100), textOf: (row) => percentText(row.percent) },
];

/** Where nobody was timed. */
export const untimedColumns = columns.filter(({ title }) => title !== SUBMIT_TIME);
