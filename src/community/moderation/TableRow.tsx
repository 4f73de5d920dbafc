/*
 * Lays its children out side by side as cells of a table, with the roles that let a screen reader
 * tell headings from contents. Strings are wrapped in a Text, which React Native needs around bare
 * text, and other children are placed as they are.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/**
 * Numbers have to be turned into strings first, as only strings are wrapped. An empty child such
 * as null still gets its cell, so the columns after it stay in line.
 */
type TableRowProps = {
  /** The names of the columns. */
  heading?: boolean;
  /** One for each column: a text, or a control. */
  children: ReactNode;
};

/** A row of columns of equal width. */
export const TableRow = ({ heading = false, children }: TableRowProps) => (
  <View role="row" style={[styles.row, heading && styles.heading]}>
    {Children.map(children, (cell) => (
      <View role={heading ? 'columnheader' : 'cell'} style={styles.cell}>
        {typeof cell === 'string' ? <Text style={[styles.text, heading && styles.name]}>{cell}</Text> : cell}
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` gives the cells equal shares, and `minWidth: 0` lets one become narrower than its
 * content on the web instead of pushing the others aside.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: 52,
    paddingHorizontal: 6,
  },
  heading: { backgroundColor: colors.lavenderGray },
  cell: { alignItems: 'center', flex: 1, minWidth: 0, paddingHorizontal: 4, paddingVertical: 6 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  name: { fontFamily: fonts.semibold },
});
