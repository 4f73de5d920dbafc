import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type FieldLineProps = {
  label: string;
  value?: string;
  /** In place of a value that is a text. */
  children?: ReactNode;
};

/** One line of a record's card. */
export const FieldLine = ({ label, value, children }: FieldLineProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    {children ?? <Text style={styles.value}>{value}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: 10, justifyContent: 'space-between' },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  value: {
    color: colors.primaryBlack,
    flex: 1,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textAlign: 'right',
  },
});
