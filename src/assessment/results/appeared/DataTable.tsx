import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { ScrollRow } from '@/ui/ScrollRow';
import type { AppearedRow } from '../records';
import type { Column } from './columns';
import { DataRow } from './DataRow';
import { HeaderRow } from './HeaderRow';
import type { Direction } from './sortDataByTotalScore';

type DataTableProps = {
  data: readonly AppearedRow[];
  /** Those after the name. */
  columns: readonly Column[];
  direction: Direction | undefined;
  onSort: () => void;
  /** The button that leads to a candidate's answers; without it they have no column. */
  viewOf?: (row: AppearedRow) => ReactNode;
};

/** The results of all candidates, wider than a phone. */
export const DataTable = ({ data, columns, direction, onSort, viewOf }: DataTableProps) => (
  <ScrollRow contentContainerStyle={styles.content}>
    <View role="table" aria-label="Results" style={styles.table}>
      <HeaderRow columns={columns} direction={direction} onSort={onSort} hasView={viewOf !== undefined} />
      {data.map((row) => (
        <DataRow key={row.assignmentSubmitId} row={row} columns={columns} view={viewOf?.(row)} />
      ))}
    </View>
  </ScrollRow>
);

const styles = StyleSheet.create({
  content: { padding: moderateScale(12) },
  table: { ...cardLook, overflow: 'hidden' },
});
