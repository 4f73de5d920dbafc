import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type ResultRowProps = {
  label: string;
  value: string | number;
  /** Before the value. */
  picture?: ReactNode;
  ground?: string;
  /** Of the texts. */
  color?: string;
};

export const ResultRow = ({
  label,
  value,
  picture,
  ground = colors.lavenderGray,
  color = colors.primaryBlack,
}: ResultRowProps) => (
  <View style={[styles.row, { backgroundColor: ground }]}>
    <Text style={[styles.label, { color }]}>{label}</Text>
    {picture}
    <Text style={[styles.value, { color }]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderRadius: 12, flexDirection: 'row', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  label: { flex: 1, fontFamily: fonts.regular, fontSize: size.title },
  value: { fontFamily: fonts.semibold, fontSize: size.title },
});
