import type { Teaching } from './fields';

/** A time in which somebody taught the same; the present one has no end. */
export type Period = { id: string; startDate: string; endDate?: string; classSectionSubjectList: Teaching[] };

const format = new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: 'short', year: 'numeric', timeZone: 'UTC' });
const firstDay = (year: number) => format.format(Date.UTC(year, 3, 1));
const lastDay = (year: number) => format.format(Date.UTC(year + 1, 2, 31));

export function closePeriod([present]: Period[]) {
  if (present) present.endDate ??= format.format(Date.now());
}

/** The newest comes first. */
export function beginPeriod(history: Period[], teaching: Teaching[]) {
  closePeriod(history);
  history.unshift({
    id: `period-${history.length + 1}`,
    startDate: format.format(Date.now()),
    classSectionSubjectList: teaching,
  });
}

/** One period for each school year, with fewer classes in every other one. */
export function earlierPeriods(since: number, teaching: Teaching[], isOver: boolean): Period[] {
  const now = new Date();
  const present = now.getUTCFullYear() - (now.getUTCMonth() < 3 ? 1 : 0);
  const last = isOver ? present - 1 : present;
  return Array.from({ length: Math.max(1, last - since + 1) }, (_, back) => ({
    id: `period-${Math.max(1, last - since + 1) - back}`,
    startDate: firstDay(last - back),
    endDate: back > 0 || isOver ? lastDay(last - back) : undefined,
    classSectionSubjectList: back % 2 ? teaching.slice(0, 1) : teaching,
  }));
}
