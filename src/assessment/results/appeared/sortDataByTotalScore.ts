import type { AppearedRow } from '../records';

export type Direction = 'ascending' | 'descending';

/** Rows with equal marks keep their order; without a direction all do. */
export function sortDataByTotalScore(rows: readonly AppearedRow[], direction: Direction | undefined) {
  if (!direction) return rows;
  const sign = direction === 'ascending' ? 1 : -1;
  return [...rows].sort((one, other) => sign * (one.marks - other.marks));
}
