import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { ScrollRow } from '@/ui/ScrollRow';
import type { AppearedRow } from '../records';
import { DataRow } from './DataRow';
import { HeaderRow } from './HeaderRow';
import type { Direction } from './sortDataByTotalScore';

type DataTableProps = { data: readonly AppearedRow[]; direction: Direction | undefined; onSort: () => void };

/** The results of an assessment, wider than a phone. */
export const DataTable = ({ data, direction, onSort }: DataTableProps) => (
  <ScrollRow contentContainerStyle={styles.content}>
    <View role="table" aria-label="Results" style={styles.table}>
      <HeaderRow direction={direction} onSort={onSort} />
      {data.map((row) => (
        <DataRow key={row.assignmentSubmitId} row={row} />
      ))}
    </View>
  </ScrollRow>
);

const styles = StyleSheet.create({
  content: { padding: moderateScale(12) },
  table: { ...cardLook, overflow: 'hidden' },
});
