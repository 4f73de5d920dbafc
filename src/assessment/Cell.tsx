import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

/** Three cells side by side. */
export const CellRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

type CellProps = {
  label: string;
  value?: string | number;
  centred?: boolean;
  /** In place of a value that is a text. */
  children?: ReactNode;
};

export const Cell = ({ label, value, centred = false, children }: CellProps) => (
  <View style={[styles.cell, centred && styles.centred]}>
    <Text style={[styles.label, centred && styles.centredText]}>{label}</Text>
    {children ?? <Text style={[styles.value, centred && styles.centredText]}>{value}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, gap: moderateScale(8) },
  cell: { flex: 1, gap: 2 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  value: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
});
