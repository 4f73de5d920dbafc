import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { usePagedLoad } from '@/core/api/usePagedLoad';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Waiting } from '@/ui/Waiting';
import { CountCell } from './CountCell';

export type Column<Row> = {
  title: string;
  /** Of the width, beside the others' 1. */
  share?: number;
  cellOf: (row: Row) => string | number | undefined;
  /** Makes a link of the value. */
  open?: (row: Row) => void;
};

type CountTableProps<Row> = {
  list: ReturnType<typeof usePagedLoad<Row>>;
  columns: readonly Column<Row>[];
  keyOf: (row: Row) => string;
  /** Tells a screen reader what a count is of. */
  nameOf: (row: Row) => string;
  empty: ReactElement;
  /** The titles of the columns stand there without rows, too. */
  keepTitles?: boolean;
};

/** How many questions there are of what; each count leads on to them. */
export const CountTable = <Row,>({ list, columns, keyOf, nameOf, empty, keepTitles = false }: CountTableProps<Row>) => (
  <View role="table" aria-label="Questions" style={styles.table}>
    {(keepTitles || Boolean(list.items?.length)) && (
      <View role="row" style={styles.titles}>
        {columns.map(({ title, share = 1 }) => (
          <Text key={title} role="columnheader" style={[styles.title, { flex: share }]}>
            {title}
          </Text>
        ))}
      </View>
    )}
    <LongList
      data={list.items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View role="row" style={[styles.row, index % 2 === 1 && styles.odd]}>
          {columns.map((column) => (
            <CountCell key={column.title} {...column} row={item} name={nameOf(item)} />
          ))}
        </View>
      )}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={
        <ListEnd list={list} what="questions" waiting={<Waiting color={colors.Highlight} />} empty={empty} />
      }
    />
  </View>
);

const styles = StyleSheet.create({
  table: { flex: 1 },
  titles: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    flexDirection: 'row',
    minHeight: 48,
    paddingHorizontal: moderateScale(8),
  },
  title: {
    color: colors.primaryWhite,
    fontFamily: fonts.semibold,
    fontSize: size.description,
    paddingHorizontal: moderateScale(4),
    textAlign: 'center',
  },
  row: {
    alignItems: 'stretch',
    backgroundColor: colors.backgroundColor,
    flexDirection: 'row',
    minHeight: 48,
    paddingHorizontal: moderateScale(8),
  },
  odd: { backgroundColor: colors.primaryWhite },
});
